/*
 * Draws the form for a Canadian home address, whose state and rules for saving come from
 * `useAddressCapture`. The street is found through a lookup that brings its own field and results,
 * while the other inputs are bound to the form's `control`. The province is picked in a select box
 * from a list that is loaded separately and can fail and be retried by itself.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useUser, type User } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper, SelectBox, StepIntro } from '~/packages/ui-kit'
import { LoadingSpinner, TextInput, Typography } from '~/packages/ui-kit/atoms'
import { ListItemAdditionalInformation, ListItemLookupResult, LoadFailed } from '~/packages/ui-kit/molecules'
import { StepFooter } from '../onboarding/step-footer'
import { StepHeader } from '../onboarding/step-header'
import { CA_POSTAL_CODE_REGEX, tidyPostalCode } from './postal-code'
import { useAddressCapture } from './use-address-capture'

export const AddressCaptureScreen = () => {
  const { user, isLoading } = useUser()
  // The form takes its starting values when it mounts, so it must wait for the user. Once there is
  // a uuid, a later reload no longer counts: a spinner then would unmount the form and lose what
  // has been typed.
  if (isLoading && !user.uuid) return <LoadingSpinner fullScreen withFadeAnimation />
  return <HomeAddressForm user={user} />
}

const HomeAddressForm = ({ user }: { user: Partial<User> }) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })
  // A second translator, because "optional" lies outside the identity texts.
  const { t: tGlobal } = useTranslation({ keyPrefix: 'global' })
  const { control, lookup, province, regions, editMode, isSaving, hasFailed, canContinue, submit } =
    useAddressCapture(user)

  // The street has no `control`: its value is kept by the lookup, which is told when the focus
  // leaves its part of the form. The postal code is tidied before the form gets it, as the pattern
  // allows no blanks at either end: " M5V 2B7 " becomes "M5V 2B7", while an unfinished "M5V "
  // stays as typed, so that the blank in the middle can be entered.
  return (
    <ScrollableShadedWrapper
      isLoading={isSaving}
      hasFailed={hasFailed}
      // A suggestion can be chosen with one press while the keyboard is open.
      scrollViewProps={{ testID: 'AddressCaptureScrollView', keyboardShouldPersistTaps: 'handled' }}
      header={<StepHeader testID="AddressCaptureHeader" backButtonTestID="AddressCaptureHeaderBackButton" />}
      footer={
        <StepFooter
          testID="AddressCaptureScreenContinueButton"
          iconTestID="AddressCaptureRightArrowIcon"
          editMode={editMode}
          disabled={!canContinue}
          onPress={submit}
        />
      }
    >
      <View style={tw`gap-6 px-6`}>
        <StepIntro title={t('home_address_title')} text={t('home_address_subtitle')} />
        <Labelled label={t('street_address')}>
          <View onBlur={lookup.leaveLookup}>
            {lookup.searchFieldComponent}
            {lookup.searchResultsComponent}
          </View>
        </Labelled>
        <Labelled label={t('apt_address')}>
          <TextInput
            control={control}
            name="suite"
            testID="SuiteTextInput"
            accessibilityLabel={t('apt_address')}
            placeholder={tGlobal('optional')}
            textContentType="streetAddressLine2"
          />
        </Labelled>
        <Labelled label={t('town_or_city')}>
          <TextInput
            control={control}
            name="city"
            rules={{ required: true }}
            testID="TownTextInput"
            accessibilityLabel={t('town_or_city')}
            textContentType="addressCity"
          />
        </Labelled>
        <Labelled label={t('province')}>
          <SelectBox
            control={control}
            inputName="province"
            rules={{ required: true }}
            testID="ProvinceSelectBoxValue"
            dialogTitle={t('provinces')}
            placeholder={t('select_your_province')}
          >
            {({ handleSelection }) => <Provinces regions={regions} selected={province} onSelect={handleSelection} />}
          </SelectBox>
        </Labelled>
        <Labelled label={t('postal_code')}>
          <TextInput
            control={control}
            name="postalCode"
            rules={{ required: true, pattern: CA_POSTAL_CODE_REGEX }}
            modifyValue={tidyPostalCode}
            testID="PostalCodeTextInput"
            accessibilityLabel={t('postal_code')}
            autoCapitalize="characters"
            autoCorrect={false}
            autoComplete="postal-code"
            textContentType="postalCode"
          />
        </Labelled>
        <ListItemAdditionalInformation icon="InfoIcon" text={t('consultations_with_vet_info')} />
      </View>
    </ScrollableShadedWrapper>
  )
}

/**
 * The text is only for the eye; the text inputs carry the same words again as their accessibility
 * label.
 */
const Labelled = ({ label, children }: { label: string; children: ReactNode }) => (
  <View>
    <Typography type="primary" text={label} />
    {children}
  </View>
)

interface ProvincesProps {
  /**
   * Follows the hook's own type, so the list, the error and the retry stay in step with the query.
   */
  regions: ReturnType<typeof useAddressCapture>['regions']
  selected: string
  /**
   * The form keeps the province by its name, such as "Ontario". The id that the service wants is
   * looked up at saving.
   */
  onSelect: (name: string) => void
}

const Provinces = ({ regions, selected, onSelect }: ProvincesProps) => {
  // A list that is there goes first, so a later reload or its failure does not take the choices
  // away.
  if (regions.data)
    return regions.data.map(({ id, name }) => (
      <ListItemLookupResult
        key={id}
        testID={`ProvinceOption-${id}`}
        text={name}
        selected={name === selected}
        onPress={() => onSelect(name)}
      />
    ))
  // Has to stand before the failure, or a retry would go on showing the old error while it runs.
  if (regions.isFetching) return <LoadingSpinner alignment="center" />
  return <LoadFailed testID="ProvincesRetry" failure={regions.error} onRetry={regions.refetch} />
}
