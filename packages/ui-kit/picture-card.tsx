import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Image, Typography } from './atoms'
import { CARD_CORNERS } from './card-frame'
import { CardWrapper } from './card-wrapper'
import { Button } from './molecules'

interface Props {
  /** The address of a picture over the whole width. */
  image?: string
  title: string
  text: string
  onPress: () => void
  /** The words of a button at the bottom, for the same press. */
  button?: string
  /** What stands at the bottom in place of a button. */
  children?: ReactNode
  /** The card fades in when it comes, one after the other in a list. */
  animated?: boolean
  index?: number
  testID: string
}

/** A card that leads to something worth reading. */
export const PictureCard = ({
  image,
  title,
  text,
  onPress,
  button,
  children,
  animated = true,
  index = 0,
  testID,
}: Props) => (
  <CardWrapper
    testID={testID}
    onPress={onPress}
    holdsButton={!!button}
    pressedOpacity={0.9}
    animated={animated}
    index={index}
    backgroundColorOverride="bg-white-1"
    additionalStyles="mb-4 grow"
  >
    <View style={tw`grow overflow-hidden ${CARD_CORNERS}`}>
      {!!image && (
        <Image
          testID={`${testID}Image`}
          source={{ uri: image }}
          size="l"
          containerStyle="h-[155px] w-full rounded-none"
        />
      )}
      <View style={tw`grow px-4 pb-4 pt-3`}>
        <Typography type="h3" text={title} numberOfLines={3} />
        <Typography text={text} numberOfLines={2} extraStyle="mb-4 mt-1" />
        <View style={tw`mt-auto`}>
          {button ? <Button type="secondary" text={button} onPress={onPress} /> : children}
        </View>
      </View>
    </View>
  </CardWrapper>
)
