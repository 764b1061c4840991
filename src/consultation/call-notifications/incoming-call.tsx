import { ScrollView, useWindowDimensions, View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Column, COLUMN } from '~/packages/ui-kit'
import { Icon, Image, Touchable, Typography } from '~/packages/ui-kit/atoms'

interface RoundButtonProps {
  icon: string
  fill: string
  ground: string
  label: string
  onPress: () => void
  testID: string
}

const RoundButton = ({ icon, fill, ground, label, onPress, testID }: RoundButtonProps) => (
  <Touchable testID={testID} accessibilityRole="button" onPress={onPress} style={tw`w-32 items-center gap-3`}>
    <View style={tw`h-20 w-20 items-center justify-center rounded-full ${ground}`}>
      <Icon icon={icon} size={32} fill={fill} />
    </View>
    <Typography type="primary" inverted text={label} textAlign="center" />
  </Touchable>
)

interface Props {
  vetName?: string
  description?: string
  avatarUrl?: string
  acceptLabel: string
  declineLabel: string
  onAccept: () => void
  onDecline: () => void
}

/** A phone that is held sideways is lower than this. */
const LOW = 500

const roomy = { above: 'pt-32', picture: 'mb-6 h-32 w-32', below: 'pb-16' }
const close = { above: 'pt-6', picture: 'mb-3 h-16 w-16', below: 'pb-6' }

/** Who calls, and the choice to answer. */
export const IncomingCall = ({
  vetName,
  description,
  avatarUrl,
  acceptLabel,
  declineLabel,
  onAccept,
  onDecline,
}: Props) => {
  const { above, picture, below } = useWindowDimensions().height < LOW ? close : roomy
  return (
    <View
      testID="IncomingCall"
      tabIndex={-1} // the browser gives the focus to the first that takes it: a key meant for the screen below must not decline
      style={tw`flex-1 bg-dark`}
    >
      <ScrollView contentContainerStyle={tw`${COLUMN} grow items-center px-6 pb-6 ${above}`}>
        {!!avatarUrl && <Image source={{ uri: avatarUrl }} size="l" containerStyle={`${picture} rounded-full`} />}
        <Typography type="h2" inverted text={vetName} textAlign="center" />
        <Typography type="body" inverted text={description} textAlign="center" extraStyle="mt-2 text-white-1" />
      </ScrollView>
      <Column style={tw`flex-row justify-between px-6 ${below}`}>
        <RoundButton
          testID="DeclineCallButton"
          icon="CallEndIcon"
          fill={colors.white[1]}
          ground="bg-warning"
          label={declineLabel}
          onPress={onDecline}
        />
        <RoundButton
          testID="AnswerCallButton"
          icon="VideocamOnIcon"
          fill={colors.accent}
          ground="bg-white-1"
          label={acceptLabel}
          onPress={onAccept}
        />
      </Column>
    </View>
  )
}
