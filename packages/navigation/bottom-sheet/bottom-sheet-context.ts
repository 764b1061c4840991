import { useNavigation } from '@react-navigation/native'
import { createContext, useContext, type RefObject } from 'react'
import type { SheetPageName } from '../screens'

interface SheetHandle {
  close: () => void
  forceClose: () => void
}

interface Sheet {
  ref?: RefObject<SheetHandle | null>
  /** Runs once after the sheet has closed. */
  setOnDismiss?: (callback: () => void) => void
  /** Moves the sheet to the height that its page turned out to need. */
  setSnapPoints?: (snapPoints: (number | string)[]) => void
}

export const BottomSheetContext = createContext<Sheet>({})

interface Heights {
  /** In points, or in percent of the screen. */
  snapPoints?: (number | string)[]
}

/** Screens open a sheet with `openBottomSheet`; its pages use the rest. */
export const useBottomSheet = () => {
  const navigation = useNavigation()
  return {
    ...useContext(BottomSheetContext),
    openBottomSheet: <Name extends SheetPageName>(
      initialRouteName: Name,
      params?: ReactNavigation.SheetParamList[Name] & Heights,
    ) => navigation.navigate('BottomSheet', { ...params, initialRouteName }),
  }
}
