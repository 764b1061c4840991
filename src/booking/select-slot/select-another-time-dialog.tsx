/*
 * Shows a dialog with a single button and keeps no state of its own: the caller opens it through
 * visible and has to clear that in onPress, since nothing here does.
 */
import { useTranslation } from '~/packages/localisation'
import { Dialog } from '~/packages/ui-kit'

interface Props {
  visible: boolean
  onPress: () => void
}

/** The time was held for the owner, but not for ever. */
export const SelectAnotherTimeDialog = ({ visible, onPress }: Props) => {
  const { t } = useTranslation()
  return (
    <Dialog
      visible={visible}
      testID="ReservationExpiredDialog"
      title={t('features.booking.select_another_time')}
      message={t('features.booking.reservation_expired_message')}
      primaryAction={{ text: t('features.booking.got_it_button'), testID: 'GotItButton', onPress }}
    />
  )
}
