/*
 * Shows a single membership picked by the id in the route, lets it be pulled to refresh, and opens
 * the removal dialog from its footer. useMembership lays a local copy over the query, and the
 * screen chooses by that copy, not by the query's data, between skeleton, failure and content. A
 * refetch that fails after a first success therefore leaves the content in place.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { RefreshControl, ScrollViewWithFooter } from '~/packages/ui-kit'
import { Image, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useFetchMembershipQuery } from './membership-api'
import { MembershipCard } from './membership-card'
import { MembershipsManagementScreenSkeleton } from './membership-placeholders'
import { NotLoaded } from './not-loaded'

/**
 * The membership stays drawn while it is removed, and until the screen has gone: to ask for it then brings a failure, or
 * another membership.
 */
const useMembership = (membershipId: number) => {
  const { data, ...request } = useFetchMembershipQuery({ membershipId })
  // Starts with the query's data if the first render already has it, so no skeleton flashes up.
  const [membership, setMembership] = useState(data)
  // Setting state while rendering makes React render again at once, and data !== membership ends
  // the cycle. Newer data is taken over for the same id only: with 70 held, a fresh 70 replaces
  // it, while 71 or undefined is ignored.
  if (data && data !== membership && (!membership || data.id === membership.id)) setMembership(data)
  // What is spread here still describes the live request, so error may be set while a membership
  // is held.
  return { membership, ...request }
}

/** One membership: what it is good for, its code, and the way to remove it. */
export const MembershipScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const navigation = useNavigation()
  const { membershipId } = useRoute<ScreenRoute<'MembershipScreen'>>().params
  const { membership, error, isFetching, refetch } = useMembership(membershipId)

  // Checked before the failure, so that a retry with nothing held shows the skeleton again rather
  // than the old error.
  if (!membership && isFetching) return <MembershipsManagementScreenSkeleton />
  if (!membership) return <NotLoaded testID="MembershipRetry" error={error} onRetry={refetch} />

  // The id is that of the held membership, so the dialog is given the one that is drawn.
  const { id, partner, title, description, logoUrl } = membership
  return (
    <ScrollViewWithFooter
      style={tw`flex-1 bg-main`}
      footerStyle="bg-main px-1"
      scrollViewProps={{
        testID: 'MembershipsManagementScreen',
        bounces: true,
        refreshControl: <RefreshControl refreshing={isFetching} onRefresh={refetch} />,
      }}
      footerContent={() => (
        <Button
          type="tertiary"
          danger
          testID="DeleteMembershipButton"
          text={t('delete_membership')}
          icon={{ key: 'DeleteIcon', position: 'left' }}
          onPress={() => navigation.navigate('DeleteMembershipDialog', { membershipId: id })}
        />
      )}
    >
      <View style={tw`gap-6 px-5 pb-6 pt-2`}>
        <View style={tw`items-center gap-2`}>
          {!!logoUrl && <Image source={{ uri: logoUrl }} size="m" containerStyle="mb-2" />}
          <Typography type="h2" text={title ?? partner.name} textAlign="center" testID="PartnerName" />
          {!!description && (
            <Typography
              text={description}
              textAlign="center"
              extraStyle="text-body text-black-1"
              testID="PartnerDescription"
            />
          )}
        </View>
        <MembershipCard partner={partner} membership={membership} showCode />
      </View>
    </ScrollViewWithFooter>
  )
}
