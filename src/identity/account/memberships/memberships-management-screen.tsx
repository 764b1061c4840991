/*
 * Lists the owner's memberships as cards, or says that there are none, with a footer button for
 * adding one. A single query feeds the screen: until it has brought data, a skeleton or a failure
 * stands in place of the list, and from then on a refetch shows only in the refresh control.
 * Pressing a card opens that membership by its id.
 */
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { RefreshControl, ScrollViewWithFooter, StepIntro } from '~/packages/ui-kit'
import { Button, LoadFailed } from '~/packages/ui-kit/molecules'
import { useFetchMembershipsQuery } from './membership-api'
import { MembershipCard } from './membership-card'
import { MembershipsManagementScreenSkeleton } from './membership-placeholders'

/** All memberships of the owner. */
export const MembershipsManagementScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const navigation = useNavigation()
  const { data: memberships, error, isFetching, refetch } = useFetchMembershipsQuery()

  // Of the flows, 'simple' is the one for which useAddMembership tracks the account event instead
  // of the sign-up one.
  const addMembership = () => {
    handleEventTracker('account_add_membership_click')
    navigation.navigate('AddMembershipOrganisationScreen', { flow: 'simple' })
  }

  // Here undefined means that nothing was loaded, which differs from an empty list: taking one for
  // the other would tell an owner, after a failed request, that there are no memberships. During a
  // retry isFetching is true, so the skeleton returns.
  if (memberships === undefined)
    return isFetching ? (
      <MembershipsManagementScreenSkeleton />
    ) : (
      <LoadFailed testID="MembershipsManagementScreenRetry" failure={error} onRetry={refetch} />
    )
  // The caption follows the length, so 0 picks the text for an empty list. The cards get no
  // showCode, which leaves the code to the membership's own screen.
  return (
    <ScrollViewWithFooter
      style={tw`flex-1 bg-main`}
      footerStyle="bg-main px-1"
      scrollViewProps={{
        testID: 'MembershipsManagementScreen',
        bounces: true,
        refreshControl: (
          <RefreshControl
            testID="MembershipsManagementScreenRefreshControl"
            refreshing={isFetching}
            onRefresh={refetch}
          />
        ),
      }}
      footerContent={() => (
        <Button
          testID="AddMembershipButton"
          text={t('add_membership')}
          icon={{ key: 'PlusIcon', position: 'left' }}
          onPress={addMembership}
        />
      )}
    >
      <View style={tw`gap-4 px-5 pb-6 pt-2`}>
        <View style={tw`mb-2`}>
          <StepIntro
            title={t('manage_membership')}
            text={t(memberships?.length ? 'manage_existing_memberships_caption' : 'manage_empty_memberships_caption')}
          />
        </View>
        {memberships?.map(membership => (
          <MembershipCard
            key={membership.id}
            partner={membership.partner}
            membership={membership}
            showOrganizationInfo
            onPress={() => navigation.navigate('MembershipScreen', { membershipId: membership.id })}
          />
        ))}
      </View>
    </ScrollViewWithFooter>
  )
}
