import { useNavigation } from '@react-navigation/native'
import { createContext, useContext, type RefObject } from 'react'

interface SheetHandle {
  close: () => void
  forceClose: () => void
}

interface Sheet {
  ref?: RefObject<SheetHandle | null>
  /** Runs once after the sheet has closed. */
  setOnDismiss?: (callback: () => void) => void
}

export const BottomSheetContext = createContext<Sheet>({})

interface SheetParams {
  /** Heights in points, or in percent of the screen. */
  snapPoints?: (number | string)[]
  [name: string]: unknown
}

/** Screens open a sheet with `openBottomSheet`; its pages use the rest. */
export const useBottomSheet = () => {
  const navigation = useNavigation()
  return {
    ...useContext(BottomSheetContext),
    openBottomSheet: (initialRouteName: string, params?: SheetParams) =>
      navigation.navigate('BottomSheet', { ...params, initialRouteName }),
  }
}
