import type { CheckinStep } from './checkin-step'

/** How the pet is, as the owner first answers. */
export type SymptomKey =
  | 'symptoms_improved'
  | 'symptoms_present'
  | 'symptoms_worsened'
  | 'fully_recovered'
  | 'visited_clinic'
  | 'planned_visit_clinic'
  | 'not_planning_visit_clinic'

/** What the owner then wishes. */
export type AssistanceKey =
  'assistance_book_follow_up' | 'assistance_issues_resolved' | 'assistance_remind_me' | 'assistance_wait_and_see'

export type CheckinCardType = 'articles' | 'offer' | 'food'

export interface CheckinOutcomeCard {
  url?: string
  imageUrl?: string
  /** "20%", with or without a minus sign. */
  discount?: string
}

export interface CheckinRecommendation extends CheckinOutcomeCard {
  type: CheckinCardType
  /** A list of our own takes the place of the link. */
  navigationScreen?: 'SeeAllVetTipsScreen' | 'SeeAllSpecialOffersScreen'
}

/** A question after a consultation, as the service lists it. */
export interface CheckinRecord {
  id: number
  appointmentId: number
  /** Only the developer menu's test record has none. */
  caseId?: number
  type: string
  animalName: string
  veterinaryDisplayName: string
  bookingDatetime?: string | null
  followUpIsCovered: boolean
  outcomes?: {
    cards?: Partial<Record<string, CheckinOutcomeCard>>
    /** What is recommended after each answer, for some by the wish that follows it. */
    outcomeBranches?: Partial<Record<SymptomKey, string[] | Partial<Record<AssistanceKey, string[]>>>>
  } | null
}

const firstSteps: Partial<Record<string, CheckinStep>> = {
  veterinarian: 'initial_check',
  resolution_check: 'initial_check_10_days',
  clinic: 'initial_clinic_check',
}

/** None for a kind of check-in that a later version may know. */
export const firstStepOf = ({ type }: CheckinRecord) => (Object.hasOwn(firstSteps, type) ? firstSteps[type] : undefined)
