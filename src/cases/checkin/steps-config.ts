/*
 * Describes the steps of the check-in as data: the kind of card, its texts, its icon and the
 * answers it offers. The record is keyed by CheckinStep, so a new step doesn't compile until it
 * has an entry here. Options name entries of actionsConfig, and those tell where an answer leads,
 * so this table holds no transitions. Theme colours and feature configuration are read once, when
 * the module loads.
 */
import type { TextKey } from '~/packages/localisation'
import { colors, featureConfigurations } from '~/packages/theme'
import type { CheckinAction } from './actions-config'
import type { CheckinStep } from './checkin-step'

/**
 * AnimatedIconWrapper spreads these fields onto the icon as they are, so a field added here
 * reaches it too.
 */
export interface StepIcon {
  icon: string
  /**
   * A size of 80 also means that the picture is shown without a badge.
   */
  size: number
  fill?: string
}

/**
 * Only the type is required: 'final' has nothing else. For a step without options, such as csat,
 * StepActions draws an empty list.
 */
export interface StepConfig {
  /** A card with a question, or a confirmation that fills the window. */
  type: 'framed' | 'fullscreen' | 'hidden'
  /**
   * A translation key and not the text itself. A key from outside features.checkin_flow doesn't
   * compile.
   */
  titleKey?: CheckinTextKey
  subtitleKey?: CheckinTextKey
  /** The answers, in their order. */
  options?: CheckinAction[]
  icon?: StepIcon
}

/** All of them take their values from the check-in. */
type CheckinTextKey = Extract<TextKey, `features.checkin_flow.${string}`>

/**
 * Shared by assistance_wait_and_see and assistance_remind_me, so a change here shows in both.
 */
const tick: StepIcon = { icon: 'CheckMarkIcon', size: 40, fill: colors.black[1] }

/**
 * The theme's configuration chooses: 'type_1' gets the cat at 80, without a fill, and another type
 * the success icon at 40, which then sits on a badge.
 */
const goodNewsIcon: StepIcon =
  featureConfigurations.checkIn.feedbackPositiveStep.type === 'type_1'
    ? { icon: 'SittingCatIcon', size: 80 }
    : { icon: 'SuccessIcon', size: 40, fill: colors.black[1] }

/**
 * The order of the options also sets when each one fades in: in initial_check the delays are 200,
 * 230 and 260 ms. One answer may stand in several steps, as 'book_followup' does, but it has a
 * single entry in actionsConfig and so leads to the same place from each of them.
 */
export const stepsConfig: Record<CheckinStep, StepConfig> = {
  initial_check: {
    type: 'framed',
    titleKey: 'features.checkin_flow.general_checkin.title',
    subtitleKey: 'features.checkin_flow.general_checkin.subtitle',
    options: ['symptoms_improved', 'still_present', 'symptoms_worsened'],
  },
  initial_check_10_days: {
    type: 'framed',
    titleKey: 'features.checkin_flow.ten_day_checkin.title',
    subtitleKey: 'features.checkin_flow.ten_day_checkin.subtitle',
    options: ['fully_recovered', 'showing_symptoms', 'gotten_worse'],
  },
  initial_clinic_check: {
    type: 'framed',
    titleKey: 'features.checkin_flow.clinic_checkin.title',
    subtitleKey: 'features.checkin_flow.clinic_checkin.subtitle',
    options: ['visited_clinic', 'planning_visit', 'not_planning_visit'],
  },
  improved_symptoms: {
    type: 'framed',
    titleKey: 'features.checkin_flow.more_assistance.improved_symptoms.title',
    subtitleKey: 'features.checkin_flow.more_assistance.improved_symptoms.new_description',
    options: ['book_followup', 'remind_me', 'issues_resolved'],
  },
  need_more_assistance: {
    type: 'framed',
    titleKey: 'features.checkin_flow.more_assistance.title',
    subtitleKey: 'features.checkin_flow.more_assistance.description',
    options: ['book_followup', 'remind_me', 'wait'],
  },
  worsened_symptoms: {
    type: 'framed',
    titleKey: 'features.checkin_flow.worsened.title',
    subtitleKey: 'features.checkin_flow.worsened.description',
    options: ['book_followup', 'remind_me', 'wait'],
  },
  need_extra_support: {
    type: 'framed',
    titleKey: 'features.checkin_flow.more_assistance.need_extra_support.title',
    subtitleKey: 'features.checkin_flow.more_assistance.need_extra_support.subtitle',
    options: ['all_good', 'book_followup', 'ask_me_again'],
  },
  need_more_help: {
    type: 'framed',
    titleKey: 'features.checkin_flow.more_assistance.need_more_help.title',
    subtitleKey: 'features.checkin_flow.more_assistance.need_more_help.description',
    options: ['book_followup', 'ask_me_again', 'all_good'],
  },
  csat: {
    type: 'framed',
    titleKey: 'features.checkin_flow.ten_day_checkin.csat.title',
    subtitleKey: 'features.checkin_flow.ten_day_checkin.csat.subtitle',
  },
  csat_submitted: {
    type: 'framed',
    titleKey: 'features.checkin_flow.ten_day_checkin.csat.submitted_title',
    subtitleKey: 'features.checkin_flow.ten_day_checkin.csat.submitted_subtitle',
  },
  feedback_positive: {
    type: 'fullscreen',
    titleKey: 'features.checkin_flow.symptoms_improved.title',
    subtitleKey: 'features.checkin_flow.symptoms_improved.subtitle',
    icon: goodNewsIcon,
  },
  assistance_wait_and_see: {
    type: 'fullscreen',
    titleKey: 'features.checkin_flow.more_assistance.confirm.title',
    subtitleKey: 'features.checkin_flow.more_assistance.confirm.description',
    icon: tick,
  },
  assistance_remind_me: {
    type: 'fullscreen',
    titleKey: 'features.checkin_flow.reminder_confirmation',
    icon: tick,
  },
  final: { type: 'hidden' },
}
