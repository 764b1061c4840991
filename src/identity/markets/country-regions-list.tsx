import { useRoute } from '@react-navigation/native'
import { Fragment } from 'react'
import { ScrollView } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { useCountry, useGetCountryRegionsListQuery } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider, LoadFailed } from '~/packages/ui-kit/molecules'
import { useReturnToWelcome } from './use-return-to-welcome'

export const CountryRegionsList = () => {
  const { params } = useRoute<ScreenRoute<'CountryRegionsList'>>()
  const returnToWelcome = useReturnToWelcome()
  const { setSelectedRegion } = useCountry()
  const { data: regions, error, isFetching, refetch } = useGetCountryRegionsListQuery()

  if (!regions && isFetching) return <LoadingSpinner fullScreen size={56} testID="CountryRegionLoadingView" />
  if (!regions) return <LoadFailed testID="CountryRegionsListRetry" failure={error} onRetry={refetch} />
  return (
    <ScrollView style={tw`bg-light`} contentContainerStyle={tw`${COLUMN} px-5 pb-5`}>
      {regions.map(region => (
        <Fragment key={region.id}>
          <ListItemDivider />
          <ListItemAction
            testID={`${region.id}CountryRegion`}
            primaryLabel={region.name}
            infoMode
            onPress={() => {
              setSelectedRegion(region)
              returnToWelcome(params?.deeplinkRedirect ?? null)
            }}
          />
        </Fragment>
      ))}
    </ScrollView>
  )
}
