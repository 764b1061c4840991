/*
 * Offers the edition's markets as buttons, each of which has a test user generated with the
 * switches and typed properties of this screen. The screen holds the form state; the request, the
 * stored token and the sign-in are left to useGenerateTestUser, which reports when to show the
 * spinner or the retry view. The two switches choose the kind of user and are kept in step, so
 * that the newcomer switch is never on alone.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { View } from 'react-native'
import type { ScreenRoute } from '~/packages/navigation'
import { showAlert } from '~/packages/platform/system-alert'
import { useMMKVOverrideUserToken } from '~/packages/storage'
import { tw } from '~/packages/theme'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemSwitch, LoadFailed } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'
import { CustomFields, type CustomValues } from './custom-fields'
import { FakeableCountries } from './fakeable-countries'
import { useGenerateTestUser } from './use-generate-test-user'

/**
 * These go into the request body under the same names. A typed country_id beats the pressed market
 * there: with 578 typed, the DE button sends 578, though still to the base URL chosen for DE.
 */
const fieldNames = [
  'first_name',
  'last_name',
  'email',
  'mobile_phone',
  'social_security_number',
  'country_id',
  'us_state_id',
  'status',
  'timezone',
  'address',
  'city',
  'postal_code',
]

const TokenOverride = () => {
  const { overrideUserToken, isEmptyOverride } = useMMKVOverrideUserToken()
  const text = isEmptyOverride
    ? 'No test user override token'
    : `Current test user override token: ${overrideUserToken}`
  return <Typography text={text} />
}

/** Makes up an owner, as whom the application then acts. */
export const DeveloperMenuGenerateTestUsers = () => {
  const { params } = useRoute<ScreenRoute<'DeveloperMenuGenerateTestUsers'>>()
  const { deleteOverrideUserToken } = useMMKVOverrideUserToken()
  // Only an explicit false counts as signed out. Without the parameter the screen takes the
  // signed-in path, which leaves the developer where they are.
  const { generate, isSigningIn, isInterrupted, goOn } = useGenerateTestUser(params?.isLoggedIn === false)
  const [isE2E, setIsE2E] = useState(false)
  const [isNewcomer, setIsNewcomer] = useState(false)
  const [custom, setCustom] = useState<CustomValues>({})

  // The newcomer switch goes off in both directions. Otherwise turning E2E off would leave it on
  // while disabled, with no way to change it.
  const switchMode = (isOn: boolean) => {
    setIsE2E(isOn)
    setIsNewcomer(false)
  }

  const removeOverride = () => {
    showAlert('Override removed', 'Might need app reload')
    deleteOverrideUserToken()
  }

  // Takes the place of the whole form until the sign-in goes on. The switches and typed values
  // survive this, since their state lives in this component and not in the form.
  if (isInterrupted) return <LoadFailed testID="TestUserRetry" onRetry={goOn} />
  return (
    <>
      <DeveloperScreen
        testID="DeveloperMenuGenerateTestUsersScreen"
        scrollViewTestID="DeveloperMenuGenerateTestUsersScrollView"
        contentStyle="gap-3 pt-2"
      >
        <TokenOverride />
        <ListItemSwitch
          testId="UseE2ETestUserSwitch"
          primaryLabel="Use E2E test user - generates account with appointments (random data is used)"
          value={isE2E}
          onValueChange={switchMode}
        />
        <ListItemSwitch
          testId="EnableOnboardingFlowSwitch"
          primaryLabel="Generate test user without data to test onboarding flow (onboarded=false)"
          value={isNewcomer}
          disabled={!isE2E}
          onValueChange={isOn => {
            // Both switches move together. This one can be turned on only while E2E is on already,
            // so that changes nothing else; turning it off turns E2E off too, and the next market
            // button uses the typed properties.
            setIsNewcomer(isOn)
            setIsE2E(isOn)
          }}
        />
        <Typography type="h3" text="Select market:" />
        {FakeableCountries().map(country => (
          <Button
            key={country.name}
            type="secondary"
            testID={`Generate${country.name}TestUserButton`}
            text={country.name}
            onPress={() => void generate({ country, custom, isE2E, isNewcomer })}
          />
        ))}
        <View style={tw`mt-3`}>
          <Typography type="h3" text="Custom properties used for account generation" />
          <Typography text="This is overriden if E2E test user is activated" />
        </View>
        <CustomFields names={fieldNames} values={custom} onChange={setCustom} />
        <Button testID="RemoveOverride" text="Remove override" onPress={removeOverride} />
      </DeveloperScreen>
      {isSigningIn && (
        <View style={tw`absolute inset-0 items-center justify-center bg-white-1/50`}>
          <LoadingSpinner size={56} withFadeAnimation />
        </View>
      )}
    </>
  )
}
