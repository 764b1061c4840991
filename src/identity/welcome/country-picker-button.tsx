import { useNavigation, useRoute } from '@react-navigation/native'
import { Pressable } from 'react-native'
import { StackActions } from '~/packages/navigation'
import { useCountry } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'

/** The chosen market; a press leads to the others. */
export const CountryPickerButton = () => {
  const navigation = useNavigation()
  const { params } = useRoute() // a link that waits for the sign-in comes back with the choice
  const { selectedCountry } = useCountry()
  if (!selectedCountry) return null

  return (
    <Pressable
      testID="CountryPickerButton"
      role="button"
      onPress={() => navigation.dispatch(StackActions.push('CountryList', params))}
      style={tw`min-h-11 flex-row items-center gap-2 self-end px-5`}
    >
      <Typography type="secondary" text={selectedCountry.name} inverted />
      <Icon icon={`${selectedCountry.localization.toUpperCase()}Icon`} size={24} />
    </Pressable>
  )
}
