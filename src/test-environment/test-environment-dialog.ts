import { isDevelopment } from '~/packages/constants'
import { fetchedLater } from '~/packages/ui-kit/atoms'

export interface TestEnvironmentDialogProps {
  visible: boolean
  closeDialog: () => void
}

/** Leads developers to their menu, and testers of a release to the other environment. */
export const TestEnvironmentDialog = fetchedLater(
  async () =>
    isDevelopment()
      ? (await import('./developer-menu-dialog')).DeveloperMenuDialog
      : (await import('./environment-dialog')).EnvironmentDialog,
  null,
)
