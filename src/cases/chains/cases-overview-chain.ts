import type { ChainResult, NavigationChain } from '~/packages/navigation'
import { randomUuid } from '~/packages/platform/random'
import { openCaseEvent, type CaseDetailsChainProps, type CaseEventSelection } from './case-details-chain'

const toCase = (caseId: number): ChainResult => {
  const props: CaseDetailsChainProps = { type: 'animal-case', caseId }
  return { type: 'navigation-chain', name: 'CaseDetailsChain', props }
}

/** From the list of cases, of all pets or of one, to a case. */
export const CasesOverviewChain = (pet: { animalId?: number; name?: string } = {}): NavigationChain => {
  const instanceId = randomUuid()
  return {
    instanceId,
    initial: () => ({
      screen: 'AnimalCaseOverviewScreen',
      params: { ...pet, tag: 'animal-cases-overview', chainId: instanceId },
    }),
    chainlinks: {
      'animal-cases-overview': {
        screen: 'AnimalCaseOverviewScreen',
        // A case that a link has opened belongs to this chain too, and asks where its events lead.
        next: (pressed: number | CaseEventSelection) =>
          Promise.resolve(typeof pressed === 'number' ? toCase(pressed) : openCaseEvent(pressed, instanceId)),
      },
    },
  }
}
