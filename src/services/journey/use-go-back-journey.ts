import { useRoute } from '@react-navigation/native'
import { navigationRef, resetToHome, useGlobalDialog } from '~/packages/navigation'
import { useGoBackJourneyMutation } from '../triage-api'
import type { TriageNode } from '../triage-node'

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
  const { key } = useRoute()
  const { showRequestFailure } = useGlobalDialog()
  // One step back at a time, whichever screen asks for it.
  const [sendBack, { isLoading, isError, reset }] = useGoBackJourneyMutation({
    fixedCacheKey: 'go_back_journey_mutation_cache_key',
  })

  const goBack = async (appointmentId: number) => {
    if (isLoading) return
    const { data: node, error } = await sendBack({ appointmentId })
    if (node) returnTo(node, key)
    else showRequestFailure(error)
  }

  return {
    goBack,
    cancel: () => resetToHome('Home'),
    isGoBackLoading: isLoading,
    isGoBackError: isError,
    forgetGoBackError: reset,
  }
}
