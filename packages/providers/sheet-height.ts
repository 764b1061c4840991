import { Dimensions } from 'react-native'

const SCREEN_HEIGHT = Dimensions.get('window').height

export const SELECT_ANIMAL_BOTTOM_SHEET_ITEM_HEIGHT = 76
/** What the sheet is higher than its rows. */
export const BOTTOM_SHEET_OFFSET = 75
export const MAX_BOTTOM_SHEET_HEIGHT = 0.75 * SCREEN_HEIGHT
/** Centres the spinner in a sheet that is still low. */
export const LOADING_PADDING = (SCREEN_HEIGHT * 0.3) / 4 - 10

/** As high as the rows need, and at most three quarters of the screen. */
export const computeSnapPoints = (count: number): (number | string)[] => [
  Math.min(SELECT_ANIMAL_BOTTOM_SHEET_ITEM_HEIGHT * count + BOTTOM_SHEET_OFFSET, MAX_BOTTOM_SHEET_HEIGHT),
  '70%',
]
