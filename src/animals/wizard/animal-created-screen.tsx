import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useRef, useState } from 'react'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { navigate, StackActions, useCompletePetFlow, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, useAnimalContext } from '~/packages/providers'
import { useUser } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { StepPage } from '~/packages/ui-kit'
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { FullScreenSpinner } from '../components/full-screen-spinner'
import { SpeciesIcon } from '../components/species-icon'
import { saveNewPetEvent } from './save-new-pet-event'
import { useFinishAddAPet } from './use-finish-add-a-pet'

const PASSING_MS = 100

export const AnimalCreatedScreen = () => {
  const { params } = useRoute<ScreenRoute<'AnimalCreatedScreen'>>()
  return (
    <AnimalProvider animalId={params.animalId} screenName="AnimalCreatedScreen">
      <PetIsThere />
    </AnimalProvider>
  )
}

/** Tells once of each new pet. Only in the onboarding, and with a policy that was found, is there a page to read. */
const PetIsThere = () => {
  const { params } = useRoute<ScreenRoute<'AnimalCreatedScreen'>>()
  const { animalId, lookupBindedAnimal } = params
  const navigation = useNavigation()
  const { startScreen } = useCompletePetFlow()
  const [isPassing] = useState(startScreen !== 'OnboardingFlow' && !lookupBindedAnimal)
  const { isSignUp } = useUser().user

  const wasTold = useRef(false)
  useEffect(() => {
    if (wasTold.current) return
    wasTold.current = true
    handleEventTracker('add_pet_complete', { screen_name: isSignUp ? 'onboarding' : 'add_pet_flow' })
    saveNewPetEvent()
  }, [isSignUp])

  useEffect(() => {
    if (!isPassing) return
    const timer = setTimeout(() => {
      // Named, since a dialog about the insurance may lie above this screen.
      const target = navigation.getState()?.key
      navigation.dispatch({ ...StackActions.replace('AnimalBreedScreen', { animalId }), target })
    }, PASSING_MS)
    return () => clearTimeout(timer)
  }, [isPassing, navigation, animalId])

  return isPassing ? <FullScreenSpinner testID="AnimalCreatedLoadingBar" /> : <CreatedPage />
}

const CreatedPage = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  const { animal } = useAnimalContext()
  const { finishAddingAPet } = useFinishAddAPet()
  // One by one they get even lines, and no blank begins a line.
  const paragraphs = t('animal_created_preamble_onboarding').split(/\s*\n\s*/)

  return (
    <Fade style={tw`flex-1`}>
      <StepPage
        testID="AnimalCreatedScreen"
        isCentred
        title={t('animal_created_title', { name: animal.name })}
        titleTestID="AnimalCreatedTitle"
        buttonProps={{
          testID: 'AnimalCreatedPrimaryButton',
          text: t('add_more_pet_info'),
          onPress: () => navigate('AnimalBreedScreen', { animalId: animal.id }),
        }}
        secondButtonProps={{
          type: 'secondary',
          testID: 'AnimalCreatedSecondaryButton',
          text: t('continue_to_app'),
          onPress: () => finishAddingAPet(animal.id, true),
        }}
      >
        <SpeciesIcon animalTypeKey={animal.animalType.key} />
        <View testID="AnimalCreatedPreamble" style={tw`mt-4 gap-4`}>
          {paragraphs.map(paragraph => (
            <Typography key={paragraph} text={paragraph} textAlign="center" extraStyle="text-body text-black-1" />
          ))}
        </View>
      </StepPage>
    </Fade>
  )
}
