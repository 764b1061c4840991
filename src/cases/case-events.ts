import type { AnimalCase, CaseEvent, CaseEventsByDay, CaseEventType } from './case'

const description = {
  title: 'case_description_and_media',
  subtitle: 'case_description_and_media_subtitle',
} as const

/**
 * The events that a timeline shows, with their texts below "features.cases". Those without any are drawn in a way of
 * their own.
 */
export const caseEventTranslationKeys = {
  appointment: { title: 'case_appointment', subtitle: 'case_appointment_subtitle' },
  journal_comment: { title: 'case_journal_comment', subtitle: 'journal_comment_subtitle' },
  appointment_media: description,
  appointment_queue: { title: 'case_appointment_queue', subtitle: 'case_appointment_queue_subtitle' },
  journal: { title: 'case_journal', subtitle: 'case_journal_subtitle' },
  triage: description,
  prescription: { title: 'prescription_title', subtitle: 'prescription_item_details' },
  product_recommendation: { title: '', subtitle: '' },
  clinic_referral: { title: 'case_clinic_referral_title', subtitle: 'case_clinic_referral_subtitle' },
} as const satisfies Record<CaseEventType, { title: string; subtitle: string }>

export const isShownEvent = (event: CaseEvent): event is CaseEvent & { type: CaseEventType } =>
  Object.hasOwn(caseEventTranslationKeys, event.type)

/** "10 March 2025", the day on this device. The labels are English in every language. */
const dayLabelOf = ({ createdAt }: CaseEvent) =>
  new Intl.DateTimeFormat('en-GB', { day: 'numeric', month: 'long', year: 'numeric' }).format(new Date(createdAt))

/** Days and events stay in the service's order. */
export const validateAndSortEventsByDate = ({ events }: AnimalCase): CaseEventsByDay => {
  const days: CaseEventsByDay = {}
  for (const event of events.filter(isShownEvent)) (days[dayLabelOf(event)] ??= []).push(event)
  return days
}
