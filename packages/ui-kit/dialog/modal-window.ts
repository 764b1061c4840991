import { Modal, Platform } from 'react-native'

/** A window above all screens, which on an iPhone outlives other dialogs above it. */
export const ModalWindow =
  Platform.OS === 'ios'
    ? // eslint-disable-next-line @typescript-eslint/no-require-imports -- an import would come to the browser too
      (require('./returning-modal') as typeof import('./returning-modal')).ReturningModal
    : Modal
