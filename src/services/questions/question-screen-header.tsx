import { useSelector } from 'react-redux'
import { useBackKey } from '~/packages/navigation'
import { useTriageJourney } from '../journey/use-triage-journey'
import { getAppointment } from '../triage-slice'
import { JourneyHeader } from './journey-header'

interface Props {
  /** There is no question before this one. */
  hideBackButton: boolean
  /** While an answer is on its way, the journey can be closed, but not go back. */
  isAnswering?: boolean
}

export const QuestionScreenHeader = ({ hideBackButton, isAnswering = false }: Props) => {
  const { id } = useSelector(getAppointment)
  const { goBack, cancel } = useTriageJourney()
  const stepBack = () => {
    if (!isAnswering) void goBack(id)
  }
  useBackKey(hideBackButton ? cancel : stepBack)

  return <JourneyHeader testID="QuestionScreenHeader" onBack={hideBackButton ? undefined : stepBack} onClose={cancel} />
}
