import type { PlainTextKey } from '~/packages/localisation'
import type { AssistanceKey, SymptomKey } from './checkin-record'
import type { CheckinStep } from './checkin-step'

export type CheckinAction =
  | 'symptoms_improved'
  | 'still_present'
  | 'symptoms_worsened'
  | 'fully_recovered'
  | 'showing_symptoms'
  | 'gotten_worse'
  | 'visited_clinic'
  | 'planning_visit'
  | 'not_planning_visit'
  | 'book_followup'
  | 'issues_resolved'
  | 'remind_me'
  | 'wait'
  | 'ask_me_again'
  | 'all_good'

export interface ActionConfig {
  labelKey: PlainTextKey
  nextStep: CheckinStep
  /** What the answer says of the pet, or else what the owner wishes. */
  symptomKey?: SymptomKey
  assistanceKey?: AssistanceKey
  pillKey?: PlainTextKey
}

export const actionsConfig: Record<CheckinAction, ActionConfig> = {
  symptoms_improved: {
    labelKey: 'features.checkin_flow.general_checkin.options.improved',
    nextStep: 'improved_symptoms',
    symptomKey: 'symptoms_improved',
  },
  still_present: {
    labelKey: 'features.checkin_flow.general_checkin.options.still_present',
    nextStep: 'need_more_assistance',
    symptomKey: 'symptoms_present',
  },
  symptoms_worsened: {
    labelKey: 'features.checkin_flow.general_checkin.options.worsened',
    nextStep: 'worsened_symptoms',
    symptomKey: 'symptoms_worsened',
  },
  fully_recovered: {
    labelKey: 'features.checkin_flow.ten_day_checkin.options.fully_recovered',
    nextStep: 'csat',
    symptomKey: 'fully_recovered',
  },
  showing_symptoms: {
    labelKey: 'features.checkin_flow.ten_day_checkin.options.showing_symptoms',
    nextStep: 'need_more_assistance',
    symptomKey: 'symptoms_present',
  },
  gotten_worse: {
    labelKey: 'features.checkin_flow.ten_day_checkin.options.gotten_worse',
    nextStep: 'worsened_symptoms',
    symptomKey: 'symptoms_worsened',
  },
  visited_clinic: {
    labelKey: 'features.checkin_flow.clinic_checkin.options.visited_clinic',
    nextStep: 'need_extra_support',
    symptomKey: 'visited_clinic',
  },
  planning_visit: {
    labelKey: 'features.checkin_flow.clinic_checkin.options.planning_visit',
    nextStep: 'need_more_help',
    symptomKey: 'planned_visit_clinic',
  },
  not_planning_visit: {
    labelKey: 'features.checkin_flow.clinic_checkin.options.not_planning_visit',
    nextStep: 'need_more_help',
    symptomKey: 'not_planning_visit_clinic',
  },
  /** Closes the check-in and opens the booking. */
  book_followup: {
    labelKey: 'features.checkin_flow.options.follow_up',
    nextStep: 'final',
    assistanceKey: 'assistance_book_follow_up',
    pillKey: 'features.checkin_flow.pills.covered',
  },
  issues_resolved: {
    labelKey: 'features.checkin_flow.options.issues_resolved',
    nextStep: 'feedback_positive',
    assistanceKey: 'assistance_issues_resolved',
  },
  remind_me: {
    labelKey: 'features.checkin_flow.options.remind',
    nextStep: 'assistance_remind_me',
    assistanceKey: 'assistance_remind_me',
  },
  wait: {
    labelKey: 'features.checkin_flow.options.wait',
    nextStep: 'assistance_wait_and_see',
    assistanceKey: 'assistance_wait_and_see',
  },
  ask_me_again: {
    labelKey: 'features.checkin_flow.options.ask_me_again',
    nextStep: 'assistance_wait_and_see',
    assistanceKey: 'assistance_remind_me',
  },
  all_good: {
    labelKey: 'features.checkin_flow.options.all_good',
    nextStep: 'feedback_positive',
    assistanceKey: 'assistance_issues_resolved',
  },
}
