/*
 * Tells the owner that the call has failed, and chooses between waiting for the vet and going on
 * in the browser. The choice rests on the failure count that the store keeps for the appointment,
 * so it outlasts a single room. The parent decides when the dialog shows; both buttons end the
 * call through the functions it passes in.
 */
import { useEffect } from 'react'
import { useSelector } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { useInAppBrowser } from '~/packages/navigation'
import { useCountry } from '~/packages/service-access'
import { Dialog } from '~/packages/ui-kit'
import { selectVideoCallFailureCount } from '../call-slice'
import { meetingRoomAddress } from './meeting-room-address'

interface Props {
  appointmentId: number
  showFallbackDialog: boolean
  vetDisplayName: string
  onCancel: () => void
  endCall: () => void
}

const FAILURES_BEFORE_BROWSER = 2

/** The call has failed. The vet calls again; once that has failed too, the browser is offered. */
export const VideoFallbackDialog = ({
  appointmentId,
  showFallbackDialog,
  vetDisplayName,
  onCancel,
  endCall,
}: Props) => {
  const { t } = useTranslation()
  const { openLink } = useInAppBrowser()
  const { selectedCountry } = useCountry()
  const failureCount = useSelector(selectVideoCallFailureCount(appointmentId))
  // With a count of 1 the retry message shows and cancel is the only button. With 2 the browser
  // becomes the primary action and cancel moves to second place.
  const offersBrowser = failureCount >= FAILURES_BEFORE_BROWSER

  useEffect(() => {
    if (failureCount >= FAILURES_BEFORE_BROWSER)
      handleEventTracker('video_fallback_dialog_shown', { appointment_id: appointmentId })
  }, [failureCount, appointmentId])

  // Ends the call before the link opens, so the room doesn't go on beside the browser. If the link
  // fails to open, the error is only reported: the call has already ended by then.
  const continueInBrowser = () => {
    handleEventTracker('video_fallback_browser_opened', { appointment_id: appointmentId, failure_count: failureCount })
    endCall()
    const address = meetingRoomAddress(Config.WEBAPP_BASE_URL, selectedCountry?.regionCode ?? '', appointmentId)
    openLink(address, {}, true).catch((error: unknown) =>
      Sentry.captureException(error, { extra: { place: 'VideoFallbackDialog' } }),
    )
  }

  const cancel = { testID: 'cancel-call-button', text: t('global.cancel'), onPress: onCancel }
  const goOn = {
    testID: 'continue-in-browser-button',
    text: t('consultation.video_fallback.continue_in_browser'),
    onPress: continueInBrowser,
  }
  return (
    <Dialog
      visible={showFallbackDialog}
      title={t('consultation.video_fallback.title')}
      message={t(
        offersBrowser
          ? 'consultation.video_fallback.message_with_browser'
          : 'consultation.video_fallback.message_retry',
        { vet: vetDisplayName || t('features.consultation.vet_default') },
      )}
      actionDirection="vertical"
      primaryAction={offersBrowser ? goOn : cancel}
      secondaryAction={offersBrowser ? cancel : undefined}
    />
  )
}
