import type { AnimalTypeKey, Appointment } from '~/packages/constants'

export type CaseEventType =
  | 'appointment'
  | 'journal_comment'
  | 'appointment_media'
  | 'appointment_queue'
  | 'journal'
  | 'triage'
  | 'prescription'
  | 'product_recommendation'
  | 'clinic_referral'

/** Something that happened in a case. */
export interface CaseEvent {
  id: number
  /** One of `CaseEventType`; the service may send others, which aren't shown. */
  type: string
  /** "new" marks what nobody has read yet, "upcoming_appointment" an appointment still to come. */
  action?: string | null
  createdAt: string
  /** The record behind the event: an appointment, a journal, a triage journey or a prescription. */
  eventableId: number
  morphModel?: {
    appointmentId?: number
    journalId?: number
    /** The vet's note, as plain text. */
    comment?: string
    user?: { displayName: string }
  } | null
}

/** One health concern of one pet, with all that followed from it. */
export interface AnimalCase {
  id: number
  displayName: string
  status: 'open' | 'resolved'
  animalName: string
  animal: { id: number; name: string; animalType?: { id: number; key: AnimalTypeKey; name: string } }
  /** Of the case's first appointment. */
  firstService?: { id: number; name: string; key: string }
  createdAt: string
  latestEventTime?: string | null
  latestAction?: 'new' | 'upcoming_appointment' | 'updated' | null
  /** An appointment that the owner may still rate. */
  latestReviewableAppointment?: number | null
  /** In the service's order, which is kept everywhere. */
  events: CaseEvent[]
}

/** The events of each day, the days in the order of their first event. */
export type CaseEventsByDay = Record<string, CaseEvent[]>

export interface CaseDetailsData {
  caseData: AnimalCase
  sortedCaseEvents: CaseEventsByDay
}

export interface CasesPage {
  data: AnimalCase[]
  /** With `prev` the page follows an earlier one, with `next` there is a further one. */
  cursor?: { prev: string | null; next: string | null } | null
  /** "multiple" when the cases of several pets stand in the list. */
  meta?: { layout: string }
}

/** An open case with the state of its current appointment. */
export interface ActiveAnimalCase {
  animalCase: Pick<AnimalCase, 'id' | 'displayName' | 'animalName' | 'createdAt'>
  appointment: Appointment
  appointmentStatus:
    | 'upcoming'
    | 'unassigned'
    | 'tickMedicationPending'
    | 'preparingJournal'
    | 'journalCompleted'
    | 'prescriptionReady'
    | 'checkInNeeded'
    | 'caseResolutionCheckInNeeded'
    | 'followUp'
}
