import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { asyncStore } from '~/packages/storage'
import { Dialog, useDialog } from '~/packages/ui-kit'

const SEEN_WELCOME_DIALOG = 'SEEN_WELCOME_DIALOG'

/** Tells the insurer's customers once that their pets were found, and how to book. */
export const WelcomeDialog = () => {
  const { t } = useTranslation({ keyPrefix: 'features.home' })
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const isHomeInFront = useIsFocused() // a vet may call while the application starts

  useEffect(() => {
    if (Config.E2E) return
    const welcome = async () => {
      if (!(await asyncStore.getItem(SEEN_WELCOME_DIALOG))) openDialog()
    }
    welcome().catch(() => {}) // it can wait until the next time
  }, [openDialog])

  const close = () => {
    // Else it would come again: the owner can press once more.
    asyncStore.setItem(SEEN_WELCOME_DIALOG, 'true').then(closeDialog, () => {})
  }

  return (
    <Dialog
      testID="HomeWelcomeDialog"
      visible={dialogVisible && isHomeInFront}
      title={t('welcome_dialog_title')}
      message={t('welcome_dialog_subtitle')}
      primaryAction={{ testID: 'GotItButton', text: t('welcome_dialog_button'), onPress: close }}
    />
  )
}
