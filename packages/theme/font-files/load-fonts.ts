import { loadAsync } from 'expo-font'
import { fontFiles } from '~/packages/theme/font-files/running'

/** Text that is drawn before this has ended would keep the phone's own font. */
export const loadFonts = () => loadAsync(fontFiles)
