import { handleEventTracker } from '~/packages/analytics'
import type { ChainResult, ChainStep, NavigationChain } from '~/packages/navigation'
import { randomUuid } from '~/packages/platform/random'
import type { ActiveAnimalCase, AnimalCase, CaseEvent } from '../case'

export type CaseDetailsChainProps =
  { type: 'animal-case'; caseId: number } | { type: 'known-open-case'; activeCase: ActiveAnimalCase }

/** What the owner pressed in a case. */
export interface CaseEventSelection {
  caseEvent: CaseEvent
  animal: AnimalCase['animal']
  service: AnimalCase['firstService']
  /** The case's title. */
  caseType: string
}

const trackAppointment = ({ caseEvent, animal, service, caseType }: CaseEventSelection) =>
  handleEventTracker('appointment_details_click', {
    appointment_id: String(caseEvent.eventableId),
    case_type: caseType,
    service_type: service?.name,
    service_type_key: service?.key,
    pet_type: animal.animalType?.key,
  })

/** The screen that shows what is behind an event of a case. */
export const openCaseEvent = (selection: CaseEventSelection, chainId: string): ChainResult => {
  const { caseEvent, animal, caseType } = selection
  const { id: eventId, eventableId, morphModel } = caseEvent
  const toAppointment = (appointmentId: number): ChainResult => ({
    type: 'navigate',
    screen: 'CaseAppointmentDetails',
    params: { appointmentId, tag: 'case-appointment-details', chainId },
  })

  switch (caseEvent.type) {
    case 'appointment':
      trackAppointment(selection)
      return toAppointment(eventableId)
    case 'appointment_queue':
      return morphModel?.appointmentId ? toAppointment(morphModel.appointmentId) : 'doNothing'
    case 'journal':
      return {
        type: 'navigate',
        screen: 'CaseAppointmentJournal',
        params: { journalId: eventableId, caseType, animalName: animal.name },
      }
    case 'journal_comment': {
      const { journalId, comment } = morphModel ?? {}
      if (!journalId || !comment) return 'doNothing'
      return { type: 'navigate', screen: 'JournalComment', params: { journalId, eventId, comment } }
    }
    case 'triage':
    case 'appointment_media':
      return {
        type: 'navigate',
        screen: 'CaseDescriptionAndMedia',
        params: { id: eventableId, triage: caseEvent.type === 'triage' },
      }
    case 'product_recommendation':
      return { type: 'navigate', screen: 'CaseProductRecommendations', params: { journalId: eventableId } }
    case 'prescription':
      return { type: 'navigate', screen: 'CasePrescription', params: { prescriptionId: eventableId, eventId } }
    default:
      return 'doNothing' // a referral doesn't say which clinic is meant
  }
}

const firstStep = (props: CaseDetailsChainProps, chainId: string): ChainStep => {
  const toCase = (caseId: number): ChainStep => ({
    screen: 'CaseDetails',
    params: { caseId, tag: 'case-details', chainId },
  })
  if (props.type === 'animal-case') return toCase(props.caseId)

  const { animalCase, appointment, appointmentStatus } = props.activeCase
  if (appointmentStatus === 'journalCompleted' && appointment.journal)
    return {
      screen: 'CaseAppointmentJournal',
      params: {
        journalId: appointment.journal.id,
        caseType: animalCase.displayName,
        animalName: animalCase.animalName,
      },
    }
  if (appointmentStatus === 'unassigned' || appointmentStatus === 'tickMedicationPending')
    return {
      screen: 'CaseAppointmentDetails',
      params: { appointmentId: appointment.id, tag: 'case-appointment-details', chainId },
    }
  return toCase(animalCase.id)
}

/** From a case to the screen that fits it, and from each of its events to the event's screen. */
export const CaseDetailsChain = (props: CaseDetailsChainProps): NavigationChain => {
  const instanceId = randomUuid()
  return {
    instanceId,
    initial: () => firstStep(props, instanceId),
    chainlinks: {
      'case-details': {
        screen: 'CaseDetails',
        next: (selection: CaseEventSelection) => Promise.resolve(openCaseEvent(selection, instanceId)),
      },
      'case-appointment-details': { screen: 'CaseAppointmentDetails', next: () => Promise.resolve('doNothing') },
    },
  }
}
