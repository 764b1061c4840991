import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { startFrom, useBackKey, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { ScrollViewWithFooter, StepIntro } from '~/packages/ui-kit'
import { Button, LoadFailed } from '~/packages/ui-kit/molecules'
import { useOnboardingFlow } from '../../onboarding/use-onboarding-flow'
import { useFetchMembershipQuery } from './membership-api'
import { MembershipCard } from './membership-card'
import { MembershipsManagementScreenSkeleton } from './membership-placeholders'
import { openAboveAccount } from './open-above-account'

const stay = () => {}

/** What a new owner gets from the code that was just accepted. It can't be entered again, so no way leads back to it. */
export const AddedMembershipDetailsScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const { t: tGlobal } = useTranslation({ keyPrefix: 'global' })
  const { membershipId } = useRoute<ScreenRoute<'AddedMembershipDetailsScreen'>>().params
  const { data: membership, isFetching, refetch } = useFetchMembershipQuery({ membershipId: Number(membershipId) })
  const { isSignUp, clearIsSignUp } = useOnboardingFlow()
  useBackKey(stay)

  const goOn = () => {
    if (!isSignUp) return openAboveAccount({ name: 'MembershipsManagementScreen' })
    clearIsSignUp()
    startFrom('AccountCompletedScreen')
  }

  if (isFetching && !membership) return <MembershipsManagementScreenSkeleton length={1} />
  return (
    <ScrollViewWithFooter
      testID="AddedMembershipDetailsScreen"
      style={tw`flex-1 bg-main`}
      footerStyle="bg-main px-1"
      footerContent={() => <Button testID="GotItButton" text={tGlobal('got_it')} onPress={goOn} />}
    >
      {membership ? (
        <View style={tw`gap-6 px-5 pb-6 pt-2`}>
          <StepIntro title={t('membership_added')} text={t('membership_linked_info')} />
          <MembershipCard partner={membership.partner} membership={membership} showOrganizationInfo />
        </View>
      ) : (
        <LoadFailed testID="AddedMembershipDetailsRetry" onRetry={refetch} />
      )}
    </ScrollViewWithFooter>
  )
}
