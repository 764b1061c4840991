import { useNavigation } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { useCountry, useFetchSupportedLanguagesQuery, useUser } from '~/packages/service-access'
import { featureConfigurations, tw } from '~/packages/theme'
import { COLUMN, useDialog } from '~/packages/ui-kit'
import { Fade, LoadingSpinner, TypographyWithLinks } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider, LoadFailed } from '~/packages/ui-kit/molecules'
import { DeleteAccountButton } from '../deletion/delete-account-button'
import { AddressListItem } from './address-list-item'
import { CountryListItem } from './country-list-item'
import { LanguageSelector } from './language-selector'
import { UpdateEmailInfoDialog } from './update-email-info-dialog'

const { countrySelectEnabled, editAccountScreen, languageSelectorEnabled } = featureConfigurations
const { addressField, editEmailAction, partnerName = '', partnerUrl = '', readonlyFields } = editAccountScreen

/** Here the insurer knows the owner, and changes what they tell it. */
const ReadonlyNotice = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })
  return (
    <>
      <View style={tw`pb-2 pt-1`}>
        <TypographyWithLinks
          text={t('account_details_info', { partner: partnerName, url: partnerUrl })}
          textStyle="text-body text-black-1"
          linkStyle="text-accent"
        />
      </View>
      <ListItemDivider />
    </>
  )
}

interface FieldProps {
  testID: string
  label: string
  value?: string
  onPress: () => void
}

const Field = ({ testID, label, value, onPress }: FieldProps) => (
  <>
    <ListItemAction
      testID={testID}
      primaryLabel={label}
      value={value}
      valueStyle="text-black-1"
      infoMode={readonlyFields}
      onPress={readonlyFields ? undefined : onPress}
    />
    <ListItemDivider />
  </>
)

const MarketLanguage = () => {
  const countryId = useCountry().selectedCountry?.id ?? 0
  const { data: languages = [] } = useFetchSupportedLanguagesQuery({ countryId }, { skip: !countryId })
  return <LanguageSelector languages={languages} />
}

interface FieldsProps {
  onEmailClick: () => void
}

const Fields = ({ onEmailClick }: FieldsProps) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })
  const navigation = useNavigation()
  const { firstName = '', lastName = '', email, phone } = useUser().user

  return (
    <>
      <Field
        testID="EditAccountFieldFullName"
        label={t('name')}
        value={`${firstName} ${lastName}`}
        onPress={() => navigation.navigate('AccountCompletionScreen', { editMode: true })}
      />
      <Field testID="EditAccountFieldEmail" label={t('email')} value={email} onPress={onEmailClick} />
      <Field
        testID="EditAccountFieldPhoneNumber"
        label={t('phone_number')}
        value={phone}
        onPress={() => navigation.navigate('UpdatePhoneNumberScreen')}
      />
      {countrySelectEnabled && (
        <>
          <CountryListItem />
          <ListItemDivider />
        </>
      )}
      {addressField && (
        <>
          <AddressListItem />
          <ListItemDivider />
        </>
      )}
      {languageSelectorEnabled && (
        <>
          <MarketLanguage />
          <ListItemDivider />
        </>
      )}
    </>
  )
}

/** What the owner has told about themselves. Each row leads to where it is changed. */
export const EditAccountScreen = () => {
  const { bottom } = useSafeAreaInsets()
  const navigation = useNavigation()
  const { user, isError, error, refetchUser } = useUser()
  const { dialogVisible, openDialog, closeDialog } = useDialog()

  const onEmailClick = () => {
    if (editEmailAction.type === 'contact_support') openDialog()
    else navigation.navigate('EditEmailScreen')
  }

  if (!user.id && isError)
    return (
      <LoadFailed testID="EditAccountScreenRetry" failure={error} onRetry={() => void refetchUser().catch(() => {})} />
    )
  if (!user.id) return <LoadingSpinner fullScreen withFadeAnimation size={56} />
  return (
    <Fade testID="EditAccountScreen" style={tw`flex-1 bg-light`}>
      <ScrollView contentContainerStyle={[tw`${COLUMN} px-5 pt-2`, { paddingBottom: 24 + bottom }]}>
        {readonlyFields && <ReadonlyNotice />}
        <Fields onEmailClick={onEmailClick} />
        <View style={tw`mt-4`}>
          <DeleteAccountButton />
        </View>
      </ScrollView>
      <UpdateEmailInfoDialog isVisible={dialogVisible} closeDialog={closeDialog} />
    </Fade>
  )
}
