import { ScrollView } from 'react-native'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import { Fragment } from 'react'
import { useCountryList } from './use-country-list'

/** The markets of the edition. Only the United States lead on to a list of states. */
export const CountryList = () => {
  const { countryList, isLoading, chooseCountry } = useCountryList()

  if (isLoading) return <LoadingSpinner fullScreen testID="CountryListLoader" />
  return (
    <ScrollView testID="CountryList" style={tw`bg-light`} contentContainerStyle={tw`${COLUMN} px-5 pb-5`}>
      {countryList.map(country => {
        const { id, name, localization } = country
        const leadsOn = localization === 'en'
        return (
          <Fragment key={id}>
            <ListItemDivider />
            <ListItemAction
              testID={`${localization}CountryItems`}
              primaryLabel={name}
              icon={{ icon: `${localization.toUpperCase()}Icon`, size: 40 }}
              infoMode={!leadsOn}
              onPress={() => chooseCountry(country)}
            />
          </Fragment>
        )
      })}
    </ScrollView>
  )
}
