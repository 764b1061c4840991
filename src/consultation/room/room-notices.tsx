/*
 * Covers the consultation room with a message while there is no call to see or the connection is
 * down. The wait for the vet fills the room with a page of its own, while connecting and
 * reconnecting share one small box with a spinner. These components hold no state of the call, so
 * whoever renders them decides when each is shown.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { LoadingSpinner, Logo, Typography } from '~/packages/ui-kit/atoms'
import { OVER_VIDEO } from '../components/over-video'

/** Until the vet can be seen. */
export const AwaitingAppointmentStart = ({ vetName, username = '' }: { vetName?: string; username?: string }) => {
  // An empty vet name counts as missing and gives way to the default wording, which ?? would not
  // do. A missing username becomes an empty string.
  const { t } = useTranslation({ keyPrefix: 'features.consultation' })
  return (
    <View
      testID="AwaitingAppointmentComponent"
      style={tw`absolute inset-0 items-center justify-center gap-8 bg-dark px-10`}
    >
      <Logo />
      <Typography
        type="h3"
        inverted
        textAlign="center"
        text={t('awaiting_vet', { vetName: vetName || t('vet_default'), username })}
      />
    </View>
  )
}

/** A box in the middle. Touches go through to the room. */
const CallNotice = ({ testID, title, text }: { testID: string; title: string; text?: string }) => (
  <View
    testID={testID}
    pointerEvents="none"
    role="status"
    style={tw`absolute inset-0 items-center justify-center px-10`}
  >
    <View testID="Loader" style={tw`items-center rounded-medium px-8 py-6 ${OVER_VIDEO}`}>
      <LoadingSpinner size={40} fill={colors.white[1]} />
      <Typography type="primary" inverted textAlign="center" text={title} extraStyle="mt-4" />
      {!!text && <Typography type="body" inverted textAlign="center" text={text} extraStyle="text-white-1" />}
    </View>
  </View>
)

/**
 * Has no second line, so the box shows only the spinner and the title.
 */
export const ConnectingCallScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation' })
  return <CallNotice testID="ConnectingCallScreen" title={t('connecting_call')} />
}

/**
 * The box has the status role, so that screen readers can announce the lost connection without the
 * focus moving there.
 */
export const ReconnectingCallScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.consultation' })
  return <CallNotice testID="ReconnectingCallScreen" title={t('connection_was_lost')} text={t('trying_to_reconnect')} />
}
