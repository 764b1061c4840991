/*
 * Draws the list of insurers, with a button below it to go without one, or to cancel when the
 * pet's profile opened it. `SelectInsurance` provides the pet as a context, and
 * `SelectInsuranceInner` takes what it shows from `useSelectInsurance`. While a pet is being
 * linked, a progress screen takes the place of the list. It ends in `finishLinking` on success;
 * after a failure the list returns, and the error is handed to the dialog.
 */
import { useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { AnimalProvider } from '~/packages/providers'
import { tw } from '~/packages/theme'
import { BasicFramedList, Column, COLUMN, useBottomSpacing } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction, ListItemDivider, LoadFailed, SimpleSuccessScreen } from '~/packages/ui-kit/molecules'
import { ErrorDialog } from '../error-dialog'
import { usePartners } from '../use-partner'
import { useSelectInsurance } from './use-select-insurance'

/**
 * Kept apart from `SelectInsurance` because the hooks behind `useSelectInsurance` read the pet
 * from the context, which has to be provided by a component above.
 */
const SelectInsuranceInner = () => {
  const { t } = useTranslation()
  const { bottomSpacing } = useBottomSpacing()
  const {
    partners,
    failure,
    reload,
    isLinking,
    isLinked,
    linkError,
    selectAnimalInsurance,
    finishLinking,
    isFromProfile,
    skipInsurance,
  } = useSelectInsurance()

  // Stays true after the link has succeeded, until `finishLinking` clears it, so the list does not
  // show up between the progress and the success message. `ErrorDialog` is not mounted during this
  // time either.
  if (isLinking)
    return (
      <SimpleSuccessScreen
        testID="InsuranceAddedSuccess"
        isReady={isLinked}
        loadingMessage={t('features.lookup.insurance.verifying_insurance')}
        successMessage={t('features.lookup.insurance.success_message')}
        onComplete={finishLinking}
      />
    )
  // The failure has to be tested before the missing list: after a failed first load both hold, and
  // the spinner would go on for ever. A list that was loaded before stays when a later load fails,
  // since `failure` is set only without one. The button at the bottom is outside these cases, so
  // the owner can leave while the list loads, has failed or is empty.
  return (
    <View style={tw`flex-1 bg-main`}>
      <View style={tw`flex-1`}>
        {failure ? (
          <LoadFailed testID="SelectInsuranceRetry" failure={failure} onRetry={reload} />
        ) : !partners ? (
          <LoadingSpinner fullScreen withFadeAnimation />
        ) : (
          <ScrollView
            testID="SelectInsuranceFlatList"
            contentContainerStyle={[tw`${COLUMN} gap-6 px-5 pt-2`, { paddingBottom: bottomSpacing + 20 }]}
          >
            <Typography type="h2" text={t('features.lookup.insurance.title')} textAlign="center" />
            {partners.length === 0 ? (
              <Typography
                text={t('features.lookup.insurance.no_insurance_companies')}
                textAlign="center"
                extraStyle="text-body text-black-1"
              />
            ) : (
              <BasicFramedList DividerComponent={<ListItemDivider marginLeft="l" marginRight="minor" />}>
                {partners.map(partner => (
                  <ListItemAction
                    key={partner.id}
                    testID={`InsuranceItem${partner.id}`}
                    image={{ source: { uri: partner.insurance.logoUrl }, size: 'm' }}
                    primaryLabel={partner.insurance.name}
                    onPress={() => selectAnimalInsurance(partner)}
                  />
                ))}
              </BasicFramedList>
            )}
          </ScrollView>
        )}
      </View>
      <SafeAreaView edges={['bottom', 'left', 'right']} style={[tw`bg-light`, { boxShadow: '0 -2px 8px #00000014' }]}>
        <Column style={tw`p-6`}>
          <Button
            type="tertiary"
            testID="SkipSelectInsurance"
            text={t(isFromProfile ? 'global.cancel' : 'features.lookup.insurance.button')}
            onPress={skipInsurance}
          />
        </Column>
      </SafeAreaView>
      <ErrorDialog error={linkError} />
    </View>
  )
}

/** The insurers of the market: the door to each way of linking a pet. */
export const SelectInsurance = () => {
  const { animalId } = useRoute<ScreenRoute<'SelectInsurance'>>().params
  // The result is not used here. The call starts the request, and the hooks further down then
  // share its cached answer.
  usePartners() // they need not wait for the pet
  return (
    <AnimalProvider animalId={animalId} screenName="SelectInsurance">
      <SelectInsuranceInner />
    </AnimalProvider>
  )
}
