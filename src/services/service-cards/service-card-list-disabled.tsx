import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Touchable } from '~/packages/ui-kit/atoms'
import { ServiceCard } from './service-card'
import { useServiceCardListDisabled } from './use-service-card-list-disabled'

type ShownService = ReturnType<typeof useServiceCardListDisabled>[number]

export const VerticalServiceCardListDisabled = ({ services }: { services: ShownService[] }) => (
  <View pointerEvents="none" style={tw`gap-3`}>
    {services.map(({ id, key, name, order }) => (
      <ServiceCard key={id} title={name} highlighted={order === 1} iconKey={key} disabled />
    ))}
  </View>
)

/** A preview of the services for owners who have no pet yet. A press invites to add one. */
export const ServiceCardListDisabled = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const services = useServiceCardListDisabled()
  const { dialogVisible, openDialog, closeDialog } = useDialog()

  const addPet = () => {
    closeDialog()
    navigation.navigate('AnimalTypesScreen')
  }

  return (
    <View testID="ServiceCardListDisabledContainer" style={tw`mb-2 mt-4`}>
      <Touchable
        testID="ServiceCardListDisabledPressable"
        accessibilityRole="button"
        disabled={!featureConfigurations.addAnimalEnabled}
        onPress={openDialog}
      >
        <VerticalServiceCardListDisabled services={services} />
      </Touchable>
      <Dialog
        testID="AddAPetToGetStartedDialog"
        visible={dialogVisible}
        title={t('features.home.add_a_pet_to_get_started_dialog_title')}
        message={t('features.home.add_a_pet_to_get_started_dialog_subtitle')}
        actionDirection="vertical"
        onEscape={closeDialog}
        primaryAction={{
          testID: 'AddAPetToGetStartedDialogPrimaryButton',
          text: t('features.home.add_a_pet_to_get_started_dialog_primary_button'),
          onPress: addPet,
        }}
        secondaryAction={{
          testID: 'AddAPetToGetStartedDialogSecondaryButton',
          text: t('features.home.add_a_pet_to_get_started_dialog_secondary_button'),
          onPress: closeDialog,
        }}
      />
    </View>
  )
}
