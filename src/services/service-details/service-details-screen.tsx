/*
 * Draws the page on which an owner looks at a service, checks the pet, insurance and price, and
 * books. `useServiceDetails` supplies the data and the booking functions, while the screen chooses
 * between a retry, a spinner and the page itself. Switches of the theme decide which sections
 * appear. A press on the book button goes to `book`; where the pet's details matter, a dialog
 * either calls `book` again with the owner's confirmation or sends the owner to the pet's profile.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useWindowDimensions, View } from 'react-native'
import { trackingEvent } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { useHeaderBackButtonOnAndroid, type ScreenRoute } from '~/packages/navigation'
import { useOpenSelectAnimalBottomSheet } from '~/packages/providers'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { ScrollViewWithFooter, useBottomSpacing, useColumnMargin, useDialog } from '~/packages/ui-kit'
import { Fade, Icon, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction, ListItemDivider, LoadFailed } from '~/packages/ui-kit/molecules'
import { SERVICE_DETAILS_ICONS } from '../service-tables'
import { MembershipListItem } from './membership-list-item'
import { PetDetailsConfirmation } from './pet-details-confirmation'
import { PetDetailsMoreInformation } from './pet-details-more-information'
import { PriceBlock } from './price-block'
import { ServiceDetailsInformation } from './service-details-information'
import { ServiceSelectionPrescriptionInformation } from './service-selection-prescription-information'
import { useServiceDetails } from './use-service-details'

const { hideInsurancePartners, prescriptionInformation, serviceDetailsScreen } = featureConfigurations

/**
 * Holds what the pet row and the insurance row have in common, so that only the icon's name
 * differs between them.
 */
const rowWith = (icon: string) => ({
  icon: { icon, size: 24, fill: colors.icon.default },
  iconOnRight: true,
  valueStyle: 'text-black-1',
})

/** On a low phone the picture gives way, so that the pet is seen without scrolling. Its ground goes on from the header's. */
const ServicePicture = ({ icon }: { icon: string }) => {
  // The picture takes a quarter of the window's height, but no more than 200: a height of 640
  // gives 160, while 900 would give 225 and is cut to 200. The hook follows changes of the
  // window's size.
  const { height } = useWindowDimensions()
  // The negative margin undoes the column margin, so that the ground reaches past the column.
  // `useColumnMargin` is a hook although it stands within the markup, so it must be called on
  // every render and not behind a condition.
  return (
    <View style={[tw`items-center border-b border-black-5 bg-main`, { marginHorizontal: -useColumnMargin() }]}>
      {/* The drawing has air of its own above and below. */}
      <View style={tw`-mb-1 -mt-4`}>
        <Icon icon={icon} size={Math.min(200, height / 4)} />
      </View>
    </View>
  )
}

/** Presents a service to the owner before it is booked. */
export const ServiceDetailsScreen = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { params } = useRoute<ScreenRoute<'ServiceDetailsScreen'>>()
  const { bottomSpacing } = useBottomSpacing()
  const { openSelectAnimalBottomSheet } = useOpenSelectAnimalBottomSheet()
  // The state of this dialog belongs to the screen alone, whereas that of the pet details dialog
  // comes from `useServiceDetails`, which has to open it in the course of a booking.
  const howItWorks = useDialog()
  // `booking` gathers the flags and functions that are left over; it is not an appointment. Its
  // `book` is used in two ways. The button wraps it in a function, so that the press event is not
  // taken for the confirmation, while the confirmation dialog passes it on directly and calls it
  // with true.
  const { service, pet, servicePrice, isPriceFetching, petDetailsDialog, ...booking } = useServiceDetails(params)
  useHeaderBackButtonOnAndroid(params.resetToHomeOnBack)

  // `bookForShownPet` is called before the sheet opens, while the pet on the page is still the one
  // that the owner wants to change.
  const changePet = () => {
    trackingEvent('clicked_change_selected_pet')
    booking.bookForShownPet()
    openSelectAnimalBottomSheet({ selectedService: service, selectedAnimalId: pet.id })
  }
  const editInsurance = () => {
    trackingEvent('clicked_edit_insurance')
    navigation.navigate('InsuranceDetailsScreen', { animalId: pet.id })
  }
  const explain = () => {
    trackingEvent('clicked_how_it_works')
    howItWorks.openDialog()
  }

  // Failure is tested before `isShown`, so that a page that could not be loaded offers a retry and
  // not a lasting spinner. The hooks of this component stand above these early returns, because
  // React needs the same hooks in the same order on every render.
  if (booking.hasFailed)
    return <LoadFailed testID="ServiceDetailsScreenRetry" failure={booking.failure} onRetry={booking.reload} />
  if (!booking.isShown) return <LoadingSpinner fullScreen withFadeAnimation />

  // Only a missing service falls back to the default picture. A key that the table lacks gives
  // undefined, and the picture is then left out.
  const picture = SERVICE_DETAILS_ICONS[service?.key ?? 'default']
  const insurer = pet.insuranceCompany?.name
  // A theme that hides insurance partners never shows the row. Otherwise a pet with an insurer has
  // it, and a pet without one has it with the text for no insurance, unless the theme hides that
  // case.
  const showsInsurance = !hideInsurancePartners && (!!insurer || !serviceDetailsScreen.hideInsuranceIfNotAvailable)

  // While memberships are still to come, one spinner stands for everything below the insurance
  // row, so those parts appear together. After that the price has its own wait: `PriceBlock` is
  // drawn without a price as long as one is being fetched. For the pet details, `isShown` decides
  // whether a dialog is mounted and `visible` whether it is open, which lets a closed dialog keep
  // its state.
  return (
    <ScrollViewWithFooter
      testID="ServiceDetailsScreen"
      style={tw`flex-1 bg-light`}
      footerStyle="px-2"
      scrollViewProps={{ bounces: true, keyboardShouldPersistTaps: 'handled' }}
      footerContent={() => (
        <Button
          testID="ServiceDetailsScreenBookButton"
          text={t('features.home.book')}
          icon={{ key: 'ArrowRightIcon', position: 'right' }}
          isLoading={booking.isBooking}
          disabled={!booking.canBook}
          onPress={() => booking.book()}
        />
      )}
    >
      <Fade style={{ paddingBottom: bottomSpacing }}>
        {serviceDetailsScreen.showServiceImage && picture && <ServicePicture icon={picture} />}
        <View style={tw`px-6 pt-6`}>
          <View style={tw`gap-2`}>
            <Typography type="h2" text={service?.proactive_title ?? ''} />
            <Typography type="body" text={service?.description ?? ''} extraStyle="text-black-1" />
          </View>
          {prescriptionInformation.showOnServiceSelection && (
            <View style={tw`pt-4`}>
              <ServiceSelectionPrescriptionInformation
                testID="ServiceDetailsScreenPrescriptionInformation"
                withAttention
                disableAnimation
              />
            </View>
          )}
          <ListItemDivider extraStyle="mb-1 mt-4" />
          <ListItemAction
            testID="ServiceDetailsScreenPetName"
            primaryLabel={t('features.booking.pet')}
            value={pet.name}
            {...rowWith('ChevronDownIcon')}
            onPress={changePet}
          />
          {showsInsurance && (
            <ListItemAction
              testID="ServiceDetailsScreenInsurance"
              primaryLabel={t('features.animals.insurance')}
              value={insurer || t('global.no_insurance')}
              {...rowWith('EditIcon')}
              onPress={editInsurance}
            />
          )}
          {booking.areMembershipsToCome ? (
            <LoadingSpinner size={24} alignment="center" extraStyle={tw`my-4`} />
          ) : (
            <>
              {serviceDetailsScreen.showMembershipField && <MembershipListItem />}
              {(servicePrice || isPriceFetching) && <PriceBlock price={servicePrice} />}
              <ListItemDivider extraStyle="my-1" />
              <Button
                testID="ServiceDetailsScreenHowItWorks"
                type="tertiary"
                text={t('features.services.details.how_it_works')}
                icon={{ key: 'InfoIcon', position: 'left', testID: 'ServiceDetailsScreenInfoIcon' }}
                extraContainerStyle="self-start px-0"
                onPress={explain}
              />
              {serviceDetailsScreen.showCareDisclaimer && (
                <>
                  <ListItemDivider extraStyle="mb-4 mt-1" />
                  <View style={tw`gap-1`}>
                    <Typography type="primary" text={t('features.identity.care_disclaimer')} />
                    <Typography text={t('features.identity.care_disclaimer_info')} />
                  </View>
                </>
              )}
            </>
          )}
        </View>
      </Fade>
      {service && (
        <ServiceDetailsInformation
          visible={howItWorks.dialogVisible}
          serviceKey={service.key}
          onDialogClose={howItWorks.closeDialog}
        />
      )}
      {petDetailsDialog.isShown &&
        (petDetailsDialog.isPetIncomplete ? (
          <PetDetailsMoreInformation
            animal={pet}
            visible={petDetailsDialog.visible}
            onDialogClose={petDetailsDialog.close}
          />
        ) : (
          <PetDetailsConfirmation
            key={pet.id} // each pet is confirmed for itself
            animal={pet}
            visible={petDetailsDialog.visible}
            onDialogClose={petDetailsDialog.close}
            onConfirm={booking.book}
          />
        ))}
    </ScrollViewWithFooter>
  )
}
