import { useNavigation, useRoute } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper, StepIntro } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { leaveLookup } from '../leave-lookup'
import { usePartner } from '../use-partner'

/** Says why the policy holder must identify, before they do. */
export const SetupBankId = () => {
  const { animalId, partnerId } = useRoute<ScreenRoute<'SetupBankId'>>().params
  const navigation = useNavigation()
  const { t } = useTranslation({ keyPrefix: 'features.lookup.bank_id' })
  const insuranceName = usePartner(partnerId)?.insurance.name ?? ''

  return (
    <SafeAreaView testID="SetupBankId" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <BottomActionsWrapper
        buttonProps={{
          testID: 'ContinueBankId',
          text: t('button'),
          onPress: () => navigation.navigate('AuthenticateBankId', { animalId, partnerId }),
        }}
        secondButtonProps={{
          type: 'tertiary',
          testID: 'SkipSetupBankId',
          text: t('skip'),
          onPress: () => leaveLookup({ name: 'AnimalCreatedScreen', params: { animalId } }),
        }}
      >
        <ScrollView contentContainerStyle={tw`px-6 pb-6 pt-2`}>
          <StepIntro title={t('title')} text={t('info', { insuranceName })} />
          <Typography
            text={t('other_info', { insuranceName })}
            textAlign="center"
            extraStyle="mt-4 text-body text-black-1"
          />
        </ScrollView>
      </BottomActionsWrapper>
    </SafeAreaView>
  )
}
