/*
 * Chooses between placeholders, an error, an empty state and the list of cases. Loading and paging
 * are left to the hook, whose handlers are passed through to the view. A pressed case goes to the
 * navigation chain, and its result decides where the owner is taken.
 */
import { useRoute } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { useNavigationChain, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { RefreshControl } from '~/packages/ui-kit'
import { EmptyState } from '~/packages/ui-kit/molecules'
import { CaseDetailsError } from '../components/case-details-error'
import { CaseOverviewLoadingSkeleton } from './case-overview-loading-skeleton'
import { CasesList } from './cases-list'
import { useCasesOverview } from './use-cases-overview'

/** The cases of all pets in the tab, those of one pet when its profile opens it. */
export const CasesOverviewScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalCaseOverviewScreen'>>()
  const { next, navigateToResult } = useNavigationChain(params)
  const { list, isLoading, error, multiAnimalLayout, onPullToRefresh, onEndReached } = useCasesOverview({
    animalId: params.animalId,
  })

  // The order matters: the list is also empty during the first load, so loading and failure are
  // ruled out before its length is looked at.
  if (isLoading) return <CaseOverviewLoadingSkeleton />
  if (error) return <CaseDetailsError />
  // The scroll view carries the pull gesture. Its spinner stays off because a refresh brings back
  // the placeholders above.
  if (list.length === 0)
    return (
      <ScrollView
        style={tw`flex-1 bg-main`}
        contentContainerStyle={tw`grow`}
        refreshControl={<RefreshControl refreshing={false} onRefresh={onPullToRefresh} />}
      >
        <EmptyState title="features.cases.empty_state_title" message="features.cases.empty_state_message" />
      </ScrollView>
    )

  return (
    <CasesList
      list={list}
      multiAnimalLayout={multiAnimalLayout}
      onPullToRefresh={onPullToRefresh}
      onEndReached={onEndReached}
      onPress={async caseId => navigateToResult(await next(caseId))}
    />
  )
}
