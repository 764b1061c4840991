import { useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext, UserProvider } from '~/packages/providers'
import { tw } from '~/packages/theme'
import { COLUMN, StepIntro } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { ErrorDialog } from '../error-dialog'
import { InsuredAnimal } from './insured-animal'
import { useSelectAnimal } from './use-select-animal'

export const AnimalSelection = () => {
  const { animalId } = useRoute<ScreenRoute<'AnimalSelection'>>().params
  return (
    <UserProvider screenName="AnimalSelection">
      <AnimalProvider animalId={animalId} screenName="AnimalSelection">
        <Policies />
      </AnimalProvider>
    </UserProvider>
  )
}

/** The insurer knows several pets, or several policies for this one: which of them is it? */
const Policies = () => {
  const { error, isLoading, ...choice } = useSelectAnimal()
  return (
    <>
      {isLoading ? (
        <View testID="AnimalSelectionLoader" style={tw`flex-1 bg-main`}>
          <LoadingSpinner fullScreen />
        </View>
      ) : (
        <PolicyList {...choice} />
      )}
      <ErrorDialog error={error} />
    </>
  )
}

interface ListProps {
  onSelectAnimal: (policyId: number) => Promise<void>
  onCancel: () => void
}

const PolicyList = ({ onSelectAnimal, onCancel }: ListProps) => {
  const { t } = useTranslation()
  const { animals, fromValidation = false } = useRoute<ScreenRoute<'AnimalSelection'>>().params
  const { name: animalName } = useAnimalContext().animal
  return (
    <SafeAreaView testID="AnimalSelection" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <ScrollView style={tw`flex-1`} contentContainerStyle={tw`${COLUMN} px-6 pb-6 pt-2`}>
        {fromValidation ? (
          <StepIntro
            title={t('features.lookup.select_animal.title_alt_validation', { animalName })}
            text={t('features.lookup.select_animal.subtitle_alt_validation', { animalName })}
          />
        ) : (
          <StepIntro
            title={t('features.lookup.select_animal.title')}
            text={t('features.lookup.select_animal.subtitle', { animalName })}
          />
        )}
        <View style={tw`mt-6 gap-4`}>
          {animals.map(policy => (
            <InsuredAnimal key={policy.uid} policy={policy} onPress={() => void onSelectAnimal(policy.id)} />
          ))}
        </View>
      </ScrollView>
      {fromValidation && (
        <View style={tw`${COLUMN} p-6`}>
          <Button
            type="tertiary"
            testID="SkipSelectPolicy"
            text={t('features.lookup.animal_validation.without_insurance_cancel')}
            onPress={onCancel}
          />
        </View>
      )}
    </SafeAreaView>
  )
}
