import { useTranslation } from '~/packages/localisation'
import { navigate, useLater } from '~/packages/navigation'
import { Dialog } from '~/packages/ui-kit'
import type { TestEnvironmentDialogProps } from './test-environment-dialog'

/** An iPhone opens no screen while a dialog is closing. */
const CLOSING_MS = 500

export const DeveloperMenuDialog = ({ visible, closeDialog }: TestEnvironmentDialogProps) => {
  const { t } = useTranslation()
  const later = useLater()

  const openMenu = () => {
    closeDialog()
    later(CLOSING_MS, () => navigate('DeveloperMenu', { isLoggedIn: false }))
  }

  return (
    <Dialog
      visible={visible}
      title="Developer Menu?"
      message="Go to developer menu to access developer tools"
      actionDirection="vertical"
      primaryAction={{
        text: 'Access Developer Menu',
        onPress: openMenu,
        testID: 'TestEnvironmentDialogPrimaryAction',
      }}
      secondaryAction={{ text: t('global.cancel'), onPress: closeDialog }}
      onEscape={closeDialog}
    />
  )
}
