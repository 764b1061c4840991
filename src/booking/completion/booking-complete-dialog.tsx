import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { SuccessDialog } from './success-dialog'

const VISIBLE_MS = 3000

/** Greets the owner whose time was just booked, and goes by itself. While another dialog is answered it waits. */
export const BookingCompleteDialog = () => {
  const { t } = useTranslation()
  const showBookingCompleteDialog =
    !!useRoute<ScreenRoute<'PreparationInstructionsScreen'>>().params?.showBookingCompleteDialog
  const isFocused = useIsFocused()
  const [isUnread, setIsUnread] = useState(showBookingCompleteDialog)

  useEffect(() => {
    if (!isFocused) return
    const timer = setTimeout(() => setIsUnread(false), VISIBLE_MS)
    return () => clearTimeout(timer)
  }, [showBookingCompleteDialog, isFocused])

  return (
    <SuccessDialog
      isVisible={isUnread && isFocused}
      heading={t('features.booking.time_booked')}
      testID="TimeBookedDialog"
    />
  )
}
