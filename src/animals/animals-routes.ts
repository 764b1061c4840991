import type { ParamsToCome, RouteEntry, SheetPage } from '~/packages/navigation'
import type { Animal, AnimalBreed, AnimalType } from '~/packages/service-access'

/** A step of the wizard also edits its one field of a pet that exists. */
interface StepParams {
  animalId: number
  editMode?: boolean
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AnimalTypesScreen: { editMode: true; animalId: number } | undefined
      AnimalDateOfBirthScreen: StepParams & { dob?: string }
      AnimalNameScreen: { animalType: AnimalType; name?: string; editMode?: boolean; animalId?: number }
      AnimalCreatedScreen: { animalId: number; lookupBindedAnimal?: boolean }
      AnimalBreedScreen: StepParams & { selectedBreeds?: AnimalBreed[]; race?: string }
      InsuranceDetailsScreen: { animalId: number }
      AnimalNeuteredScreen: StepParams
      AnimalOverviewScreen: { animalId: number; name?: string; isInsuranceRemoved?: boolean }
      AnimalWeightScreen: StepParams & { goBackOnSave?: boolean }
      AnimalFurColorScreen: StepParams
      InsureAnimalScreen: { animalId: number; isNewAnimal?: boolean }
      AnimalGenderScreen: StepParams
      EditAnimalScreen: { animalId: number }
      AnimalHeightScreen: StepParams
      AnimalFamilyVetScreen: StepParams
      HealthyPetQuestionsScreen: { animalId: number; resetToHomeOnBack?: boolean }
      HealthyPetRecommendationsScreen: { animal: Animal }
    }
    interface SheetParamList {
      SelectAnimalBottomSheet: ParamsToCome
    }
  }
}

export const AnimalsRoutes: RouteEntry[] = []

/** The pages that this feature shows in a bottom sheet. */
export const AnimalsSheetPages: SheetPage[] = []
