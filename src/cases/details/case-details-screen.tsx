/*
 * Takes the id of a case from the route, loads the case and shows its events above a footer with
 * the next step. CaseDetails deals with a missing id, so KnownCase can call its hooks with a real
 * one. A pressed event goes to the navigation chain together with some facts of the case, and the
 * chain's result is what gets opened.
 */
import { useRoute } from '@react-navigation/native'
import { useNavigationChain, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { ScrollViewWithFooter } from '~/packages/ui-kit'
import type { CaseEvent } from '../case'
import type { CaseEventSelection } from '../chains/case-details-chain'
import { CaseDetailsError } from '../components/case-details-error'
import { CaseDetails as CaseDetailsComponent } from './case-details'
import { CaseDetailsLoading } from './case-details-loading'
import { FooterContent } from './footer-content'
import { useCaseDetails, useCaseHeader } from './use-case-details'

type Params = ScreenRoute<'CaseDetails'>['params']

const KnownCase = ({ caseId, params }: { caseId: number; params: Params }) => {
  const { next, navigateToResult } = useNavigationChain(params)
  const { caseData, sortedCaseEvents, latestAppointment, appointmentData, isLoading } = useCaseDetails(caseId)
  // Stands above the early returns, since hooks must run in the same order on every render. The
  // case may still be undefined here.
  useCaseHeader(caseData)

  // A case that is already there stays on screen while it loads again.
  if (!caseData && isLoading) return <CaseDetailsLoading />
  // Below this line the case has an id and its events are sorted, which openEvent and the footer
  // rely on.
  if (!caseData?.id || !sortedCaseEvents) return <CaseDetailsError />

  const openEvent = async (caseEvent: CaseEvent) => {
    const { animal, firstService: service, displayName: caseType } = caseData
    const selection: CaseEventSelection = { caseEvent, animal, service, caseType }
    navigateToResult(await next(selection))
  }
  return (
    <ScrollViewWithFooter
      style={tw`flex-1 bg-main`}
      footerStyle="px-1"
      footerContent={() => (
        <FooterContent
          caseData={caseData}
          appointmentData={appointmentData}
          latestAppointment={latestAppointment}
          navigateOnCancel={params.navigateOnCancel}
          isLoading={isLoading}
        />
      )}
    >
      <CaseDetailsComponent caseData={caseData} sortedCaseEvents={sortedCaseEvents} next={openEvent} />
    </ScrollViewWithFooter>
  )
}

/** One health concern of a pet: all that happened, and the next step. */
export const CaseDetails = () => {
  const { params } = useRoute<ScreenRoute<'CaseDetails'>>()
  if (!params.caseId) return <CaseDetailsError /> // a link may lack it
  // The key mounts a new KnownCase when the id changes, so no local state passes from one case to
  // the next.
  return <KnownCase key={params.caseId} caseId={params.caseId} params={params} />
}
