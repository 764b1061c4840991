/*
 * Asks whether the owner is the holder of the policy, and sends the answer on to the next step. A
 * yes leads to `LookupForm`; a no leads there too, unless the insurer's validation attributes
 * include `ssn`, in which case `InvitePolicyHolder` opens. The route carries only ids, so the
 * names in the title are looked up among the insurers and the pets.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { StackActions, type ScreenRoute } from '~/packages/navigation'
import { useGetAnimalListQuery } from '~/packages/service-access'
import { BasicFramedList, StepPage } from '~/packages/ui-kit'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { leaveLookup } from '../leave-lookup'
import { usePartner } from '../use-partner'
import { policyholderSelectNoEvent, policyholderSelectYesEvent } from './policy-holder-events'

/** No policy was found for what the owner told: perhaps it is somebody else's. */
export const AnimalHolder = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.animal_holder' })
  const { animalId, partnerId } = useRoute<ScreenRoute<'AnimalHolder'>>().params
  const navigation = useNavigation()
  const partner = usePartner(partnerId)
  const { data: animals } = useGetAnimalListQuery()
  // Both names fall back to an empty string while their lists load or hold no match, so the title
  // can be drawn at any time.
  const insuranceName = partner?.insurance.name ?? ''
  const animalName = animals?.find(({ id }) => id === animalId)?.name ?? ''

  const answer = (isPolicyHolder: boolean) => {
    if (!navigation.isFocused()) return // a second press, while the next screen comes
    const track = isPolicyHolder ? policyholderSelectYesEvent : policyholderSelectNoEvent
    // Without a name nothing is tracked, but the owner still gets to the next screen.
    if (insuranceName) track(insuranceName)
    // Such an insurer asks the holder in person.
    const mustInvite = !isPolicyHolder && partner?.validationAttributes?.ssn
    // The form is given `isPolicyHolder` because both answers can end there; the invitation needs
    // no such flag, as only a no opens it.
    navigation.dispatch(
      mustInvite
        ? StackActions.push('InvitePolicyHolder', { animalId, partnerId })
        : StackActions.push('LookupForm', { animalId, partnerId, isPolicyHolder }),
    )
  }

  return (
    <StepPage
      testID="AnimalHolder"
      title={t('title', { insuranceName, animalName })}
      buttonProps={{
        type: 'tertiary',
        testID: 'SkipButton',
        text: t('skip'),
        onPress: () => leaveLookup({ name: 'AnimalCreatedScreen', params: { animalId } }),
      }}
    >
      <BasicFramedList>
        <ListItemAction testID="yesButton" primaryLabel={t('owner_title')} onPress={() => answer(true)} />
        <ListItemAction testID="noButton" primaryLabel={t('other_title')} onPress={() => answer(false)} />
      </BasicFramedList>
    </StepPage>
  )
}
