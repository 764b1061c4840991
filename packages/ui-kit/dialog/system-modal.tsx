import { Modal, Platform } from 'react-native'
import { ReturningModal } from './returning-modal'

/** On an iPhone it outlives other dialogs above it. */
export const SystemModal = Platform.OS === 'ios' ? ReturningModal : Modal
