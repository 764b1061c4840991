import type { Appointment } from '~/packages/constants'
import { Trans, useTranslation } from '~/packages/localisation'
import { Strong } from '~/packages/ui-kit/atoms'
import { Button, ListItemAdditionalInformation, ListItemDivider } from '~/packages/ui-kit/molecules'
import { CancellationReasonDialog } from './cancellation-reason-dialog'
import { useAppointmentCancel } from './use-appointment-cancel'
import { useButtonDisabled } from './use-button-disabled'

interface Props {
  appointment: Appointment
  bookingDateTime: string
  /** "Cases" returns to the list of cases, all else to the home screen. */
  navigateOnCancel?: string
}

/** Until when a booked consultation can be cancelled, and the way to do it. */
export const AppointmentCancel = ({ appointment, bookingDateTime, navigateOnCancel }: Props) => {
  const { t } = useTranslation()
  const { cancelDisabled } = useButtonDisabled(bookingDateTime)
  const { step, isCancelling, open, close, chooseReason, cancel } = useAppointmentCancel(appointment, navigateOnCancel)

  return (
    <>
      <ListItemDivider transparent />
      <ListItemAdditionalInformation
        text={<Trans i18nKey="features.cases.cancel_information" components={{ bold: <Strong /> }} />}
      />
      <Button
        testID="AppointmentCancelButton"
        type="secondary"
        text={t('features.cases.cancel_appointment')}
        disabled={cancelDisabled}
        onPress={open}
      />
      <CancellationReasonDialog
        animalName={appointment.animal.name}
        step={step === 'confirm' ? 'confirm' : 'reason'}
        dialogVisible={step !== 'closed' && !cancelDisabled}
        isLoading={isCancelling}
        setCancelReason={chooseReason}
        closeDialog={close}
        cancel={cancel}
      />
    </>
  )
}
