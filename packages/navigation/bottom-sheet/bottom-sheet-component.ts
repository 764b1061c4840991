import { lazyScreen } from '../lazy-screen'

/** The screen that holds a sheet. Its libraries are fetched with the first sheet. */
export const BottomSheetComponent = lazyScreen(async () => (await import('./bottom-sheet-host')).BottomSheetHost)
