/*
 * Turns a case that isn't merely booked into a CaseCard, with the status deciding nearly
 * everything on it: the note, the pill, the waiting time, the mark for news and the name sent to
 * analytics. The waiting time comes from a hook that starts from the queue status in the
 * appointment. A press reports the state and then starts the details chain with the case as it is
 * already loaded.
 */
import { handleEventTracker } from '~/packages/analytics'
import { formatQueueWaitTime, formatToStringDate, useTranslation, type TextLookup } from '~/packages/localisation'
import { useStartNavigationChain } from '~/packages/navigation'
import { CaseDetailsChain, useQueueStatus, type ActiveAnimalCase } from '~/src/cases'
import { CaseCard } from './case-card'

type Status = ActiveAnimalCase['appointmentStatus']

/** What analytics calls the state of a case; the service may have others, which keep their names. */
const trackedStates: Partial<Record<Status, string>> = {
  journalCompleted: 'journal ready',
  followUp: 'open case',
  preparingJournal: 'preparing journal',
  tickMedicationPending: 'tck medication pending',
  prescriptionReady: 'prescription ready',
  checkInNeeded: 'checkin needed',
  caseResolutionCheckInNeeded: 'checkin needed',
  unassigned: 'in queue',
}

const noteOf = ({ animalCase, appointment, appointmentStatus }: ActiveAnimalCase, t: TextLookup) => {
  const pet = animalCase.animalName
  // Without a booking there is no vet to name, so a translated general word takes the place in the
  // sentences below.
  const vet = appointment.booking?.veterinary.displayName ?? t('features.booking.vet')
  switch (appointmentStatus) {
    case 'journalCompleted':
      return t('features.home.journal_signed_status', { vet })
    case 'followUp':
      return t('features.home.followup_status')
    case 'preparingJournal':
      return t('features.home.preparing_journal_status')
    case 'tickMedicationPending':
      return t('features.home.tick_med_pending_status')
    case 'prescriptionReady':
      return t('features.home.prescription_ready_status')
    case 'checkInNeeded':
    case 'caseResolutionCheckInNeeded':
      return t('features.home.checkin_status', { vet, pet })
    case 'unassigned':
      return t('features.home.vet_nurse_booked_info', { pet })
    // A status without a sentence of its own gives no note, and CaseCard then draws a thin spacer
    // instead.
    default:
      return undefined
  }
}

/**
 * Typed so that a misspelt status in the calls below fails to compile.
 */
const isOneOf = (status: Status, ...statuses: Status[]) => statuses.includes(status)

interface Props {
  activeCase: ActiveAnimalCase
  animalId: number
  /** The place in the list. */
  index: number
}

/** A case in which the vet team has something to do, or the owner something to read. */
export const OpenCaseAnimal = ({ activeCase, animalId, index }: Props) => {
  const { t } = useTranslation()
  const { startChain } = useStartNavigationChain()
  const { animalCase, appointment, appointmentStatus: status } = activeCase
  const { queueStatus } = appointment
  // The second argument is true only when the appointment came with a queue status. As a hook this
  // must run for every status, even for those whose card shows no waiting time.
  const latestQueueStatus = useQueueStatus(animalId, !!queueStatus, queueStatus)
  // Only this status gets the pill and infoMode; 'tickMedicationPending' shows a waiting time too,
  // but neither of these.
  const isWaitingForCall = status === 'unassigned'

  const open = () => {
    // A status missing from trackedStates is sent under its own name: 'unassigned' goes out as 'in
    // queue', an unlisted one unchanged.
    handleEventTracker('appointment_card_click', {
      state: trackedStates[status] ?? status,
      appointment_id: String(appointment.id),
      appointment_start_time: appointment.booking?.dateTime,
    })
    // Hands over the whole case, unlike the booked card, which passes just an id.
    void startChain(CaseDetailsChain({ type: 'known-open-case', activeCase }))
  }

  return (
    <CaseCard
      testID="OpenCaseAnimal"
      index={index}
      title={animalCase.displayName}
      subtitle={t('features.home.case_opened', {
        date: formatToStringDate(animalCase.createdAt, undefined, undefined, false, 'short'),
      })}
      pill={
        isWaitingForCall ? { text: t('features.home.vet_nurse_booked'), variant: 'active', size: 'small' } : undefined
      }
      infoMode={isWaitingForCall}
      facts={
        isOneOf(status, 'unassigned', 'tickMedicationPending')
          ? [
              {
                label: t('features.appointments.estimated_waiting_time'),
                value: formatQueueWaitTime(t, latestQueueStatus ?? queueStatus),
              },
            ]
          : []
      }
      note={noteOf(activeCase, t)}
      isNew={isOneOf(status, 'prescriptionReady', 'journalCompleted')}
      onPress={open}
    />
  )
}
