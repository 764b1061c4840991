import { useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { SuccessDialog } from './success-dialog'

const VISIBLE_MS = 3000

/** Greets the owner whose time was just booked, and goes by itself. */
export const BookingCompleteDialog = () => {
  const { t } = useTranslation()
  const showBookingCompleteDialog =
    !!useRoute<ScreenRoute<'PreparationInstructionsScreen'>>().params?.showBookingCompleteDialog
  const [isVisible, setIsVisible] = useState(showBookingCompleteDialog)

  useEffect(() => {
    const timer = setTimeout(() => setIsVisible(false), VISIBLE_MS)
    return () => clearTimeout(timer)
  }, [showBookingCompleteDialog])

  return <SuccessDialog isVisible={isVisible} heading={t('features.booking.time_booked')} testID="TimeBookedDialog" />
}
