/*
 * Reports a check-in answer to analytics under a readable name. With an assistance key it counts
 * as a completed action, without one as a plain response.
 */
import { handleEventTracker } from '~/packages/analytics'
import type { AssistanceKey } from './checkin-record'
import type { CheckinStep } from './checkin-step'

/** What analytics calls the answer that led to a step. */
export const checkinResponseNames: Partial<Record<CheckinStep, string>> = {
  improved_symptoms: 'Symptoms improved',
  need_more_help: 'Symptoms still present',
  worsened_symptoms: 'Symptoms worsened',
}

/**
 * A full record, unlike the one above, so a new assistance key doesn't compile without a name.
 */
export const checkinActionNames: Record<AssistanceKey, string> = {
  assistance_book_follow_up: 'Book follow up',
  assistance_issues_resolved: 'Issues resolved',
  assistance_remind_me: 'Remind me',
  assistance_wait_and_see: 'Wait and see',
}

export const trackCheckinSelection = (step: CheckinStep, assistance?: AssistanceKey) => {
  // A step without a name is sent as its key: 'need_more_assistance' goes out just so.
  const response = checkinResponseNames[step] ?? step
  if (assistance) handleEventTracker('checkin_action_complete', { response, action: checkinActionNames[assistance] })
  else handleEventTracker('checkin_response_complete', { response })
}
