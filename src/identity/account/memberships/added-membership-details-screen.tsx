import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { startFrom, useBackKey, type ScreenRoute } from '~/packages/navigation'
import { StepPage } from '~/packages/ui-kit'
import { useOnboardingFlow } from '../../onboarding/use-onboarding-flow'
import { useFetchMembershipQuery } from './membership-api'
import { MembershipCard } from './membership-card'
import { MembershipsManagementScreenSkeleton } from './membership-placeholders'
import { NotLoaded } from './not-loaded'
import { openAboveAccount } from './open-above-account'

const stay = () => {}

/** What a new owner gets from the code that was just accepted. It can't be entered again, so no way leads back to it. */
export const AddedMembershipDetailsScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const { t: tGlobal } = useTranslation({ keyPrefix: 'global' })
  const { membershipId } = useRoute<ScreenRoute<'AddedMembershipDetailsScreen'>>().params
  const {
    data: membership,
    error,
    isFetching,
    refetch,
  } = useFetchMembershipQuery({
    membershipId: Number(membershipId),
  })
  const { isSignUp, clearIsSignUp } = useOnboardingFlow()
  useBackKey(stay)

  const goOn = () => {
    if (!isSignUp) return openAboveAccount({ name: 'MembershipsManagementScreen' })
    clearIsSignUp()
    startFrom('AccountCompletedScreen')
  }

  const button = { testID: 'GotItButton', text: tGlobal('got_it'), onPress: goOn }

  if (!membership && isFetching) return <MembershipsManagementScreenSkeleton length={1} />
  if (!membership)
    return <NotLoaded testID="AddedMembershipDetailsRetry" error={error} onRetry={refetch} wayOn={button} />
  return (
    <StepPage
      testID="AddedMembershipDetailsScreen"
      title={t('membership_added')}
      text={t('membership_linked_info')}
      buttonProps={button}
    >
      <MembershipCard partner={membership.partner} membership={membership} showOrganizationInfo />
    </StepPage>
  )
}
