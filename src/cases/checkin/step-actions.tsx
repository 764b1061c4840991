/*
 * Renders the answers to the step on display and carries out the one that is pressed. The step's
 * entry in stepsConfig lists its answers, and actionsConfig gives each its label, the key to store
 * and the step it leads to. A press goes to analytics and to the store first, then either asks the
 * flow for the next step or books a follow-up and closes the check-in.
 */
import { useDispatch } from 'react-redux'
import { useRemoteConfigTypedValue } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { showAlert } from '~/packages/platform/system-alert'
import { BasicFramedList } from '~/packages/ui-kit'
import { Fade, LoadingSpinner } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { useFollowUpBooking } from '~/src/booking'
import { actionsConfig, type CheckinAction } from './actions-config'
import { setAssistance, setSymptoms } from './checkin-flow-slice'
import { stepsConfig } from './steps-config'
import { trackCheckinSelection } from './track-checkin-selection'
import { useCheckinFlow } from './use-checkin-flow'

const usePressAnswer = () => {
  const dispatch = useDispatch()
  const { isDevMode, currentStep, nextStep, data, setCurrentStep, closeWithAnimation } = useCheckinFlow()
  const { createFollowUpAppointment, isLoading } = useFollowUpBooking()

  const bookFollowUp = async () => {
    // Without a case id nothing is booked and there is nowhere to navigate to, but the check-in
    // closes all the same.
    const booking = data?.caseId === undefined ? undefined : await createFollowUpAppointment(data.caseId)
    await closeWithAnimation()
    // Navigation waits until the dialog has closed, so the two don't overlap.
    booking?.navigate()
    if (isDevMode && data?.caseId === undefined) showAlert('Booking flow would follow...')
  }

  const press = (answer: CheckinAction) => {
    if (nextStep) return // the first press already leads on
    const { symptomKey, assistanceKey, nextStep: step } = actionsConfig[answer]
    if (symptomKey) {
      // A symptom is reported under the step it leads to, an assistance answer further down under
      // the step it was given on.
      trackCheckinSelection(step)
      dispatch(setSymptoms(symptomKey))
    }
    if (assistanceKey) {
      trackCheckinSelection(currentStep, assistanceKey)
      dispatch(setAssistance(assistanceKey))
    }
    if (answer === 'book_followup') void bookFollowUp()
    else setCurrentStep(step)
  }

  return { press, isLoading }
}

/** The answers to the current question. */
export const StepActions = () => {
  const { t } = useTranslation()
  const { currentStep, data } = useCheckinFlow()
  const { press, isLoading } = usePressAnswer()
  const { experimentValue } = useRemoteConfigTypedValue('__experiment_06_13_check_in_pill', [
    'check_in_pill_enabled',
    'check_in_pill_disabled',
  ])
  // Only 'check_in_pill_disabled' hides the pill. Another value, or none yet, shows it if the
  // follow-up is covered.
  const isPillShown = experimentValue !== 'check_in_pill_disabled' && !!data?.followUpIsCovered

  // While a booking is under way the spinner replaces the answers, so none can be pressed.
  if (isLoading) return <LoadingSpinner size={40} alignment="center" />
  return (
    <Fade inMs={400}>
      <BasicFramedList>
        {stepsConfig[currentStep].options?.map((answer, position) => {
          const { labelKey, pillKey } = actionsConfig[answer]
          // The answers appear one after another: the first after 200 ms, the third after 200 + 30
          // * 2 = 260 ms.
          return (
            <Fade key={answer} delayMs={200 + 30 * position}>
              <ListItemAction
                testID={`CheckinAnswer-${answer}`}
                primaryLabel={t(labelKey)}
                pill={pillKey && isPillShown ? { text: t(pillKey), variant: 'active', size: 'small' } : undefined}
                onPress={() => press(answer)}
              />
            </Fade>
          )
        })}
      </BasicFramedList>
    </Fade>
  )
}
