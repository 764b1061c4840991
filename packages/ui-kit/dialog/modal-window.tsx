import { Modal, Platform } from 'react-native'
import { ReturningModal } from './returning-modal'

/** A window above all screens, which on an iPhone outlives other dialogs above it. */
export const ModalWindow = Platform.OS === 'ios' ? ReturningModal : Modal
