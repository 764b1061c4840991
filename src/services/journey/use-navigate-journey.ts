import { useRoute, type NavigationAction } from '@react-navigation/native'
import { nanoid } from '@reduxjs/toolkit'
import { getVisitedRoute, navigationRef, StackActions, startFrom } from '~/packages/navigation'
import type { TriageCheckpoint, TriageNode } from '../triage-node'
import { isQuestion, isQuestionType, QUESTION_SCREENS } from './question-screens'
import { triageQuestionShownEvent, triageRecommendationShownEvent } from './triage-events'
import { useRollback } from './use-rollback'

/** Stands for a question that the owner has answered before; going back to it brings the question itself. */
const blankScreen = ({ questionType }: TriageCheckpoint, position: number) => ({
  name: QUESTION_SCREENS[questionType],
  params: {
    key: '',
    reference: '',
    hideHeaderBackButton: position === 0,
    ...(['single_choice', 'multiple_choice'].includes(questionType) && {
      answers: [{ id: '', key: '', reference: '' }],
    }),
  },
})

const screenOf = (node: TriageNode) => {
  if (isQuestion(node)) return { name: QUESTION_SCREENS[node.type], params: { ...node, hideHeaderBackButton: false } }
  if (node.type === 'recommendation') return { name: 'RecommendationScreen', params: node }
}

/** Opens a step above the question that led to it, and below what the owner has turned to while the answer was on its way. */
const openAbove = (key: string, step: NavigationAction) => {
  const root = navigationRef.getRootState()
  const position = (root?.routes ?? []).findIndex(route => route.key === key) + 1
  if (!root || position === 0 || getVisitedRoute()?.key === key) return navigationRef.dispatch(step)
  const { name, params } = step.payload as { name: string; params?: object }
  const routes = [...root.routes.slice(0, position), { key: nanoid(), name, params }, ...root.routes.slice(position)]
  navigationRef.resetRoot({ ...root, routes, index: routes.length - 1 })
}

/** Shows the steps that the service sends. */
export const useNavigateJourney = () => {
  const { key } = useRoute()
  const { handleStartRollback, handleSubmitRollback } = useRollback()

  const navigateJourney = ({ node, isStart }: { node?: TriageNode; isStart: boolean }) => {
    if (!node) return
    if (isQuestion(node)) {
      triageQuestionShownEvent(node)
      const params = { ...node, hideHeaderBackButton: isStart }
      if (isStart) startFrom(QUESTION_SCREENS[node.type], params)
      else openAbove(key, StackActions.push(QUESTION_SCREENS[node.type], params))
    } else if (node.type === 'recommendation') {
      triageRecommendationShownEvent(node)
      openAbove(key, StackActions.push('RecommendationScreen', node))
    } else if (isStart) handleStartRollback()
    else void handleSubmitRollback()
  }

  /** Goes on with a journey: the questions that were answered before lie under the one that comes now. */
  const navigateToLatestJourneyCheckpoint = ({
    node,
    checkpoints,
  }: {
    node: TriageNode
    checkpoints: TriageCheckpoint[]
  }) => {
    const answered = checkpoints.filter(({ questionType }) => isQuestionType(questionType)).map(blankScreen)
    const current = screenOf(node)
    const routes = current ? [...answered, current] : answered
    if (routes.length > 0) navigationRef.resetRoot({ index: routes.length - 1, routes })
    if (!current) void handleSubmitRollback()
  }

  return { navigateJourney, navigateToLatestJourneyCheckpoint }
}
