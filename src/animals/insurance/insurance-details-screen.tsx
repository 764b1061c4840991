/*
 * Shows the insurer and policy number of a pet, with ways to change or remove them. The screen
 * takes the pet's id from the route and waits for the pet, then hands it down with a function that
 * reloads it. Changing the insurer leads to another screen, while the number is edited in a modal
 * on this one. After a saved number the reload brings the new value back through the pet, so no
 * copy of it is kept here.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { getPolicyNumber, type Animal } from '~/packages/service-access'
import { colors, tw } from '~/packages/theme'
import { COLUMN, useBottomSpacing, useDialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import { WhenAnimalLoaded } from '../components/when-animal-loaded'
import { PolicyNumberModal } from './policy-number-modal'
import { RemoveInsuranceButton } from './remove-insurance-button'

interface RowProps {
  field: string
  label: string
  value?: string
  /** Without it the row only informs. */
  onPress?: () => void
}

/**
 * The press handler decides two things at once: with it the row can be tapped and shows the edit
 * icon, without it both are gone. A row can't look editable and do nothing.
 */
const Row = ({ field, label, value, onPress }: RowProps) => (
  <ListItemAction
    testID={`EditAccountField_${field}`}
    primaryLabel={label}
    value={value}
    valueStyle="text-black-1"
    icon={onPress && { icon: 'EditIcon', size: 24, fill: colors.icon.default }}
    iconOnRight
    infoMode
    onPress={onPress}
  />
)

interface DetailsProps {
  animal: Animal
  /**
   * Given to the modal as its success handler, so that the row shows the saved number.
   */
  reload: () => Promise<unknown>
}

const InsuranceDetails = ({ animal, reload }: DetailsProps) => {
  const { id: animalId, insuranceCompany, partner } = animal
  const { t } = useTranslation({ keyPrefix: 'features.animals.insurance_details' })
  const navigation = useNavigation()
  const { bottomSpacing } = useBottomSpacing()
  // Kept here and not in the modal, because the row for the number opens it while the modal closes
  // itself.
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  // Read once for both the row and the modal, so the field starts with the number that the row
  // shows. It may be undefined.
  const policyNumber = getPolicyNumber(animal)

  // The pet already exists, hence false; the wizard screen passes a value worked out from its own
  // route instead.
  const selectInsurance = () => navigation.navigate('SelectInsurance', { animalId, isNewAnimal: false })

  return (
    <ScrollView
      testID="InsuranceDetailsScreen"
      style={tw`flex-1 bg-main`}
      contentContainerStyle={[tw`${COLUMN} px-5 pt-2`, { paddingBottom: bottomSpacing }]}
    >
      <Typography text={t('policy_information')} />
      <Row
        field="insuranceCompany"
        label={t('insurance_company')}
        value={insuranceCompany?.name}
        onPress={selectInsurance}
      />
      {/* An insurer that is connected says the number itself. */}
      <Row
        field="policyNumber"
        label={t('policy_number')}
        value={policyNumber}
        onPress={partner?.hasActiveIntegration ? undefined : openDialog}
      />
      <ListItemDivider />
      <RemoveInsuranceButton animalId={animalId} />
      <PolicyNumberModal
        isOpen={dialogVisible}
        onClose={closeDialog}
        animalId={animalId}
        currentPolicyNumber={policyNumber}
        onSuccess={reload}
      />
    </ScrollView>
  )
}

export const InsuranceDetailsScreen = () => {
  const { animalId } = useRoute<ScreenRoute<'InsuranceDetailsScreen'>>().params
  return (
    <WhenAnimalLoaded animalId={animalId}>
      {(animal, reload) => <InsuranceDetails animal={animal} reload={reload} />}
    </WhenAnimalLoaded>
  )
}
