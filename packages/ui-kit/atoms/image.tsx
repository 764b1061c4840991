import { useState } from 'react'
import { Image as Picture, View, type ImageSourcePropType } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon } from './icon/icon'

const sizes = {
  s: { classes: 'h-10 w-10 rounded-image-s', iconSize: 20 },
  m: { classes: 'h-14 w-14 rounded-image-m', iconSize: 24 },
  l: { classes: 'h-24 w-24 rounded-large', iconSize: 40 },
}

/** Whoever names an address makes a new source with each drawing. */
const identify = (source: ImageSourcePropType) => (typeof source === 'object' && 'uri' in source ? source.uri : source)

interface Props {
  source: ImageSourcePropType
  size: keyof typeof sizes
  containerStyle?: string
  testID?: string
}

/** A picture in a box with the edition's corners. One that can't be loaded leaves a paw on a quiet ground. */
export const Image = ({ source, size, containerStyle = '', testID }: Props) => {
  const [failedSource, setFailedSource] = useState<ReturnType<typeof identify>>()
  const { classes, iconSize } = sizes[size]

  if (failedSource === identify(source))
    return (
      <View testID={testID} style={tw`items-center justify-center bg-black-5 ${classes} ${containerStyle}`}>
        <Icon icon="PetsIcon" size={iconSize} fill={colors.icon.default} />
      </View>
    )
  return (
    <Picture
      testID={testID}
      source={source}
      resizeMode="cover"
      resizeMethod="scale"
      onError={() => setFailedSource(identify(source))}
      style={tw`${classes} ${containerStyle}`}
    />
  )
}
