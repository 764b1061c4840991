/*
 * Shows two inputs of one form side by side: a select box for the calling code and a text field
 * for the rest. The dialog of the select box lists `callingCodes` filtered by its search text, and
 * a pressed row hands back its code with a plus. Text from the number field passes through `read`,
 * which may set the calling code too, so a pasted international number fills both.
 */
import { useDeferredValue } from 'react'
import { useController, type Control } from 'react-hook-form'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { SelectBox } from '~/packages/ui-kit'
import { TextInput } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { callingCodes } from './calling-codes'
import { countryCodeRules, phoneNumberRules, type PhoneForm } from './phone-form'
import { readTypedPhoneNumber } from './typed-phone-number'

/**
 * Matches anywhere in the name and ignores case. An empty search keeps the whole list, because
 * every string includes the empty one.
 */
const findCountries = (searchQuery: string) =>
  callingCodes.filter(({ name }) => name.toLowerCase().includes(searchQuery.toLowerCase()))

interface CountriesProps {
  searchQuery: string
  onSelect: (countryCode: string) => void
}

/** More than the dialog has room for. */
const FIRST_ROWS = 10

/**
 * Draws at most 10 rows at first and then renders again with `rows` at Infinity, for which `slice`
 * returns the whole list.
 */
const Countries = ({ searchQuery, onSelect }: CountriesProps) => {
  // The dialog opens at once; the rest of the long list follows when the phone has time.
  const rows = useDeferredValue(Infinity, FIRST_ROWS)

  return findCountries(searchQuery)
    .slice(0, rows)
    .map(({ id, name, callingCode }) => (
      <ListItemAction
        key={id}
        testID={`PhoneNumberCountryCodeOption-${id}`}
        primaryLabel={name}
        value={`+${callingCode}`}
        infoMode
        onPress={() => onSelect(`+${callingCode}`)}
      />
    ))
}

interface Props {
  control: Control<PhoneForm>
  autoFocus?: boolean
}

/** A phone number: its calling code, chosen by country, and the rest. */
export const PhoneNumberInput = ({ control, autoFocus }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.phone_number_screen' })
  const { field: countryCode } = useController({ control, name: 'countryCode' })
  const { error } = useController({ control, name: 'phoneNumber' }).fieldState

  const read = (text: string) => {
    const typed = readTypedPhoneNumber(text)
    // Without a recognised calling code the chosen country stays as it is: '+46 70 123 45 67' sets
    // '+46' and leaves '701234567' in the field, while '0701234567' changes the number alone.
    if (typed.countryCode) countryCode.onChange(typed.countryCode)
    return typed.phoneNumber
  }

  return (
    <View style={tw`flex-row gap-2`}>
      <View testID="PhoneNumberCountryCode" style={tw`w-24`}>
        <SelectBox
          control={control}
          inputName="countryCode"
          rules={countryCodeRules}
          placeholder={t('select_button')}
          dialogTitle={t('select_title')}
          enableSearch
          errorOverride={error}
        >
          {({ searchQuery, handleSelection }) => <Countries searchQuery={searchQuery} onSelect={handleSelection} />}
        </SelectBox>
      </View>
      {/* The field itself shows the message. */}
      <View testID={error?.message ? 'PhoneNumberError' : undefined} style={tw`flex-1`}>
        <TextInput
          control={control}
          name="phoneNumber"
          rules={phoneNumberRules}
          modifyValue={read}
          testID="PhoneNumberInput"
          accessibilityLabel={t('title')}
          autoFocus={autoFocus}
          keyboardType="numeric"
          autoComplete="tel"
          textContentType="telephoneNumber"
        />
      </View>
    </View>
  )
}
