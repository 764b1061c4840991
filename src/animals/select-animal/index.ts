export { getIconPropsByAnimal } from './get-icon-props-by-animal'
export { isAnimalDisabled } from './is-animal-disabled'
export { SelectAnimalBottomSheet } from './select-animal-bottom-sheet'
export { SelectAnimalBottomSheetListItem } from './select-animal-bottom-sheet-list-item'
export {
  BOTTOM_SHEET_OFFSET,
  computeSnapPoints,
  LOADING_PADDING,
  MAX_BOTTOM_SHEET_HEIGHT,
  SELECT_ANIMAL_BOTTOM_SHEET_ITEM_HEIGHT,
} from './sheet-height'
export { useOpenSelectAnimalBottomSheet } from './use-open-select-animal-bottom-sheet'
export { useSelectAnimalBottomSheet } from './use-select-animal-bottom-sheet'
