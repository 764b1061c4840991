import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { useDispatch } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { useVisitEffect } from '~/packages/navigation'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { clearSlotInfo } from '../booking-slice'
import { useIsBooked } from '../use-is-booked'
import { useLazyWatchReservationQuery } from './checkout-api'

const TURN_MS = 10_000

interface Props {
  appointmentId: number
  onClose?: () => void
}

/** Watches whether the time is still held while the owner pays for it, and leads back to the choice when it isn't. */
export const ReservationExpiredDialog = ({ appointmentId, onClose }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.booking' })
  const navigation = useNavigation()
  const dispatch = useDispatch()
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const [watchReservation] = useLazyWatchReservationQuery()
  const isBooked = useIsBooked()

  useVisitEffect(
    useCallback(() => {
      let hasLeft = false
      const watch = async () => {
        const { data: isHeld } = await watchReservation({ appointmentId })
        if (isHeld !== false || hasLeft) return
        // It may be held no longer because it is booked: the news of the payment got lost.
        const hasBooked = await isBooked(appointmentId)
        if (hasBooked === false && !hasLeft) openDialog()
      }
      void watch()
      const timer = setInterval(() => void watch(), TURN_MS)
      return () => {
        hasLeft = true
        clearInterval(timer)
      }
    }, [appointmentId, watchReservation, isBooked, openDialog]),
  )

  const chooseAnotherTime = () => {
    onClose?.()
    dispatch(clearSlotInfo())
    closeDialog()
    // The other screens of this booking have gone if another one was begun above the payment.
    if (navigation.getState()?.routes.some(({ name }) => name === 'SelectSlot')) navigation.navigate('SelectSlot')
    else navigation.goBack()
  }

  return (
    <Dialog
      visible={dialogVisible}
      testID="ReservationExpiredDialog"
      title={t('select_another_time')}
      message={t('reservation_expired_message')}
      primaryAction={{ text: t('got_it_button'), testID: 'gotItButton', onPress: chooseAnotherTime }}
    />
  )
}
