import { useNavigation } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { stayOnScreen, useGlobalDialog, useIsHere, usePause } from '~/packages/navigation'
import { useConfirmVetNurseQueueMutation } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { getAppointment } from '~/src/services'
import { useBookingCompleted } from '../use-booking-completed'
import { useIsBooked } from '../use-is-booked'

/** How long the owner reads that it worked. */
const SUCCESS_MS = 2000

/** Puts the appointment in progress into the vet team's queue, says so for a moment, and goes on. */
export const useJoinQueue = (goOn: () => unknown) => {
  const navigation = useNavigation()
  const isHere = useIsHere()
  const { id: appointmentId } = useSelector(getAppointment)
  const { showRequestFailure } = useGlobalDialog()
  const [confirmVetNurseQueue] = useConfirmVetNurseQueueMutation()
  const isBooked = useIsBooked()
  const bookingCompleted = useBookingCompleted()
  const pause = usePause()
  const [isJoined, setIsJoined] = useState(false)

  const [joinQueue, isJoining] = useOneAtATime(async () => {
    // Whoever went back would write more about the pet, which the service takes no longer.
    const mayLeave = stayOnScreen(navigation, (_event, proceed) => {
      if (!isHere()) proceed()
    })
    const { error } = await confirmVetNurseQueue({ appointmentId })
    mayLeave()
    // The answer may have got lost on its way back.
    const isQueued = error ? await isBooked(appointmentId) : true
    if (isQueued === false) showRequestFailure(error)
    if (!isQueued) return // nothing is known while the list can't be loaded either, which was told

    setIsJoined(true)
    await pause(SUCCESS_MS)
    setIsJoined(false)
    bookingCompleted()
    await goOn()
  })

  useEffect(() => navigation.setOptions({ gestureEnabled: !isJoining }), [navigation, isJoining])

  return { joinQueue, isJoining, isJoined }
}
