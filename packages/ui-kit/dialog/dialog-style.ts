import { featureConfigurations } from '~/packages/theme'

export const GAP_SIZE = 3

export const CORNERS = featureConfigurations.ui.dialog.frame === 'rounded' ? 'rounded-medium' : ''

/** Of what stands at the bottom of the card. */
export const BOTTOM_CORNERS = CORNERS && 'rounded-b-medium'

/** The card. */
export const DIALOG_FRAME = `mx-3 mt-3 bg-light shadow-xl shadow-black-1 ${CORNERS}`

export const testIDs = {
  dialog: 'TestDialog',
  content: 'TestDialogContent',
  title: 'TestDialogTitle',
  message: 'TestDialogMessage',
  primaryButton: 'TestDialogButtonPrimary',
  secondaryButton: 'TestDialogButtonSecondary',
  secondaryInfo: 'TestDialogSecondaryInfo',
}
