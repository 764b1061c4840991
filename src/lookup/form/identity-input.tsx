/*
 * Draws the input for one thing that an insurer wants to know about the policy holder, bound to
 * the lookup form through its control. Most fields are a TextField with shared props; the birthday
 * and the phone number have components of their own, because their values aren't a single text.
 * Each field is checked by the rules given here, so a form only has to choose which ones to show.
 */
import { useController, type Control } from 'react-hook-form'
import { View } from 'react-native'
import { CA_COUNTRY_ID, UK_COUNTRY_ID } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useUser } from '~/packages/service-access'
import { Typography } from '~/packages/ui-kit/atoms'
import { SelectBoxDatePicker, TextField } from '~/packages/ui-kit/molecules'
import { PhoneNumberInput, type PhoneForm } from '~/src/identity'
import { isEmail, isText } from '../is-answer'
import type { IdentityField } from '../lookup-records'
import type { LookupFormValues } from './form-values'

interface Props {
  control: Control<LookupFormValues>
}

/**
 * Months count from 0, so this is the first of January.
 */
const EARLIEST_BIRTHDAY = new Date(1900, 0, 1)

/**
 * The date picker knows nothing of the form, so useController passes it the value and takes back
 * the chosen date.
 */
const BirthdayInput = ({ control }: Props) => {
  const { t } = useTranslation()
  const title = t('features.lookup.no_integration.dob_title')
  // The date starts as undefined, which fails this rule until the owner has picked one.
  const { field, fieldState } = useController({ control, name: 'dateOfBirth', rules: { required: true } })
  return (
    <View>
      <Typography type="primary" text={title} />
      <SelectBoxDatePicker
        testID="dateOfBirthInput"
        title={title}
        placeholder=""
        date={field.value}
        minimumDate={EARLIEST_BIRTHDAY}
        maximumDate={new Date()}
        isRequired
        errorMessage={fieldState.error && t('features.animals.select_a_date_to_continue')}
        onConfirm={field.onChange}
      />
    </View>
  )
}

/**
 * The answer ends up in phoneNumber and countryCode, not in a field called mobilePhone.
 */
const PhoneInput = ({ control }: Props) => {
  const { t } = useTranslation()
  return (
    <View>
      <Typography type="primary" text={t('features.lookup.no_integration.mobile_number_title')} />
      {/* It uses the two fields that both forms have. */}
      <PhoneNumberInput control={control as unknown as Control<PhoneForm>} />
    </View>
  )
}

/**
 * Postal codes in these countries contain letters, as in "EH1 1AA", which a number pad can't type.
 */
const letterPostalCodes = [UK_COUNTRY_ID, CA_COUNTRY_ID]

/** One of the things that an insurer may ask for. */
export const IdentityInput = ({ control, field }: Props & { field: IdentityField }) => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.no_integration' })
  // The keyboard follows the owner's country, not that of the insurer or the policy holder.
  const { countryId } = useUser().user
  // Spread first in each TextField, so a case can replace a prop, as the email does with its own
  // matchPattern. The test id comes from the field: postalCode gives "postalCodeInput".
  const shared = { control, isRequired: true, matchPattern: isText, autoCorrect: false, testID: `${field}Input` }

  // For the text fields the insurer's name for a field is also its name in LookupFormValues, so it
  // can be passed on as it is.
  switch (field) {
    case 'firstName':
      return <TextField {...shared} name={field} title={t('first_name_title')} autoComplete="given-name" />
    case 'lastName':
      return <TextField {...shared} name={field} title={t('last_name_title')} autoComplete="family-name" />
    case 'email':
      return (
        <TextField
          {...shared}
          name={field}
          title={t('email_title')}
          matchPattern={isEmail}
          keyboardType="email-address"
          autoCapitalize="none"
          autoComplete="email"
        />
      )
    // Capitals are switched on for the letters that some codes have; the keyboard depends on the
    // country.
    case 'postalCode':
      return (
        <TextField
          {...shared}
          name={field}
          title={t('postal_code_title')}
          keyboardType={letterPostalCodes.includes(countryId ?? 0) ? 'default' : 'number-pad'}
          autoCapitalize="characters"
          autoComplete="postal-code"
        />
      )
    case 'ssn':
      return <TextField {...shared} name={field} title={t('ssn_title')} />
    case 'dateOfBirth':
      return <BirthdayInput control={control} />
    // Neither the shared props nor the field name apply here: the phone input finds its two fields
    // through the control.
    case 'mobilePhone':
      return <PhoneInput control={control} />
    default:
      return null // an insurer may ask for what this version doesn't know
  }
}
