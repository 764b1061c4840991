import { featureConfigurations } from '~/packages/theme'

export const GAP_SIZE = 3

/** The card. */
export const DIALOG_FRAME = `mx-3 mt-3 bg-light shadow-xl shadow-black-1 ${
  featureConfigurations.ui.dialog.frame === 'rounded' ? 'rounded-medium' : ''
}`

export const testIDs = {
  dialog: 'TestDialog',
  content: 'TestDialogContent',
  title: 'TestDialogTitle',
  message: 'TestDialogMessage',
  primaryButton: 'TestDialogButtonPrimary',
  secondaryButton: 'TestDialogButtonSecondary',
  secondaryInfo: 'TestDialogSecondaryInfo',
}
