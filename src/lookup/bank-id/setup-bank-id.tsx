/*
 * Explains the identification with the insurer's name in the text, and leads either on to the QR
 * code or, when skipped, to the page of the pet.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { StepPage } from '~/packages/ui-kit'
import { leaveLookup } from '../leave-lookup'
import { usePartner } from '../use-partner'

/** Says why the policy holder must identify, before they do. */
export const SetupBankId = () => {
  const { animalId, partnerId } = useRoute<ScreenRoute<'SetupBankId'>>().params
  const navigation = useNavigation()
  const { t } = useTranslation({ keyPrefix: 'features.lookup.bank_id' })
  // Until the partner is found the name is empty, and the text is shown without it.
  const insuranceName = usePartner(partnerId)?.insurance.name ?? ''

  return (
    <StepPage
      testID="SetupBankId"
      title={t('title')}
      text={`${t('info', { insuranceName })}\n${t('other_info', { insuranceName })}`}
      buttonProps={{
        testID: 'ContinueBankId',
        text: t('button'),
        // The partner isn't needed to show the code, but the next screen passes it on to
        // InsuranceLookup.
        onPress: () => navigation.navigate('AuthenticateBankId', { animalId, partnerId }),
      }}
      secondButtonProps={{
        type: 'tertiary',
        testID: 'SkipSetupBankId',
        text: t('skip'),
        // Goes through leaveLookup and not through navigate, unlike the skip button of the
        // following screen.
        onPress: () => leaveLookup({ name: 'AnimalCreatedScreen', params: { animalId } }),
      }}
    />
  )
}
