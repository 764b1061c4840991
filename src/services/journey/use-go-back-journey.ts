import { useRoute } from '@react-navigation/native'
import { navigationRef, resetToHome, useGlobalDialog } from '~/packages/navigation'
import { isRefused } from '~/packages/service-access'
import { useGoBackJourneyMutation, useResumeTriageJourneyMutation } from '../triage-api'
import type { QuestionParams, TriageNode } from '../triage-node'

/** Takes this screen away, and shows the question that the service sent on the screen below. */
const returnTo = (node: TriageNode, key: string) => {
  const root = navigationRef.getRootState()
  if (!root) return
  const position = root.routes.findIndex(route => route.key === key)
  if (position < 0) return // the owner has left the journey meanwhile
  const below = root.routes[position - 1]
  if (!below) return resetToHome()
  const shown = { ...below, params: { ...below.params, ...node } }
  navigationRef.resetRoot({ ...root, routes: [...root.routes.slice(0, position - 1), shown], index: position - 1 })
}

export const useGoBackJourney = () => {
  const { key, params } = useRoute()
  const { showRequestFailure } = useGlobalDialog()
  // One step back at a time, whichever screen asks for it.
  const [sendBack, { isLoading, isError, error: lastFailure, reset }] = useGoBackJourneyMutation({
    fixedCacheKey: 'go_back_journey_mutation_cache_key',
  })
  const [askWhereItStands, { isLoading: isAsking }] = useResumeTriageJourneyMutation()

  const isShown = ({ reference }: TriageNode) => reference === (params as QuestionParams | undefined)?.reference

  /** The service may have taken a step back whose answer got lost. */
  const mayBeBack = isError && !isRefused(lastFailure)

  /**
   * Whether it still asks the question that is shown. Else the owner is led to the one before: an answer would be refused,
   * and the next step back be one too many.
   */
  const isStillAsked = async (appointmentId: number) => {
    const { data: node, error } = await askWhereItStands({ appointmentId })
    if (node) reset()
    else showRequestFailure(error)
    if (node && !isShown(node)) returnTo(node, key)
    return !!node && isShown(node)
  }

  const goBack = async (appointmentId: number) => {
    if (isLoading || isAsking || (mayBeBack && !(await isStillAsked(appointmentId)))) return
    const step = await sendBack({ appointmentId })
    // An answer whose news got lost had brought the service a question further.
    const { data: node, error } = step.data && isShown(step.data) ? await sendBack({ appointmentId }) : step
    if (node) returnTo(node, key)
    else showRequestFailure(error)
  }

  return {
    goBack,
    mayBeBack,
    isStillAsked,
    cancel: () => resetToHome('Home'),
    isGoBackLoading: isLoading || isAsking,
    isGoBackError: isError,
    forgetGoBackError: reset,
  }
}
