export { AnimalContext, AnimalProvider, useAnimalContext } from './animal-provider'
export { computeSnapPoints, LOADING_PADDING, SELECT_ANIMAL_BOTTOM_SHEET_ITEM_HEIGHT } from './sheet-height'
export { useOpenSelectAnimalBottomSheet } from './use-open-select-animal-bottom-sheet'
export { UserContext, UserProvider, useUserContext } from './user-provider'
