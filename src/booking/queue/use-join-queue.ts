import { useRef, useState } from 'react'
import { useSelector, useStore } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { useGlobalDialog, useLater } from '~/packages/navigation'
import { animalsApi, quilmarApi, useConfirmVetNurseQueueMutation } from '~/packages/service-access'
import { getAppointment, getService } from '~/src/services'
import { refreshAppointments } from '../refresh-appointments'
import { useIsBooked } from '../use-is-booked'

/** How long the owner reads that it worked. */
const SUCCESS_MS = 2000

/** Puts the appointment in progress into the vet team's queue, says so for a moment, and goes on. */
export const useJoinQueue = (goOn: () => void) => {
  const store = useStore()
  const { id: appointmentId, followUp = false, previousVet } = useSelector(getAppointment)
  const { key: serviceKey } = useSelector(getService)
  const { showRequestFailure } = useGlobalDialog()
  const [confirmVetNurseQueue] = useConfirmVetNurseQueueMutation()
  const isBooked = useIsBooked()
  const later = useLater()
  const [state, setState] = useState<'idle' | 'joining' | 'joined'>('idle')
  const isBusy = useRef(false) // a second press may come before the button is drawn anew

  const finish = () => {
    setState('idle')
    handleEventTracker('book_consultation_complete', {
      follow_up: followUp,
      service_type: serviceKey,
      same_vet: previousVet?.active ? 'yes' : 'no',
    })
    goOn()
  }

  const succeed = () => {
    setState('joined')
    later(SUCCESS_MS, finish)
    // The pet, its case and the list of appointments tell of the queue now.
    store.dispatch(animalsApi.util.invalidateTags(['Animals']))
    store.dispatch(quilmarApi.util.invalidateTags(['Cases']))
  }

  const joinQueue = async () => {
    if (isBusy.current) return
    isBusy.current = true
    setState('joining')
    try {
      await confirmVetNurseQueue({ appointmentId }).unwrap()
      void refreshAppointments(store)
      succeed()
    } catch {
      // The answer may have got lost on its way back.
      const isQueued = await isBooked(appointmentId)
      if (isQueued) return succeed()
      isBusy.current = false
      setState('idle')
      if (isQueued === false) showRequestFailure() // else the list, which failed too, has told the owner
    }
  }

  return { joinQueue, isJoining: state === 'joining', isJoined: state === 'joined' }
}
