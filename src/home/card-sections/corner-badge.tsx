import { View } from 'react-native'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'

interface Props {
  text: string
  /** A colour of the palette. */
  textColor?: string
  position?: 'left' | 'right'
  backgroundColor?: string
}

const BLOB =
  featureConfigurations.brazeLeftCornerBadge === 'dalbry'
    ? 'BrazeOfferLeftCornerBlobDalbryGradient'
    : 'BrazeOfferLeftCornerBlob'

/** A few characters in the corner of an offer, such as "-20%". */
export const CornerBadge = ({
  text,
  textColor = 'white-1',
  position = 'left',
  backgroundColor = colors.contentCardBadge.orange,
}: Props) => (
  <View style={tw`absolute top-0 ${position}-0`} pointerEvents="none">
    <View style={position === 'right' && { transform: [{ scaleX: -1 }] }}>
      <Icon icon={BLOB} fill={backgroundColor} />
    </View>
    <View style={tw`absolute top-2.5 ${position}-2 h-[60px] w-[68px]`}>
      <Typography
        text={text}
        textAlign="center"
        allowFontScaling={false}
        extraStyle={`text-2xl font-semi-bold text-${textColor}`}
      />
    </View>
  </View>
)
