import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { useTranslation } from '~/packages/localisation'
import { Dialog } from '~/packages/ui-kit'
import type { ConfirmParams } from './dialog-params'
import { DialogType } from './dialog-type'
import { useDialog } from './use-dialog'

/** Asks the owner to acknowledge or to choose. */
export const Confirm = () => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { params, close } = useDialog<ConfirmParams>(DialogType.Confirm)
  const { title, message, messageType, buttonText, secondaryButtonText, showCloseAction } = params

  const closeAnd = (action?: UnknownAction, then?: () => void) => {
    close()
    if (action) dispatch(action)
    then?.()
  }

  const confirm = () => closeAnd(params.dispatchAction, params.onPrimaryButtonPress)
  const isNotice = !secondaryButtonText && !showCloseAction

  return (
    <Dialog
      title={title}
      message={message}
      messageType={messageType}
      actionDirection={secondaryButtonText ? 'vertical' : 'horizontal'}
      primaryAction={{
        text: buttonText,
        testID: 'ConfirmDialogButton',
        onPress: confirm,
      }}
      secondaryAction={
        secondaryButtonText
          ? { text: secondaryButtonText, onPress: () => closeAnd(params.secondaryDispatchAction) }
          : undefined
      }
      closeAction={
        showCloseAction
          ? { text: t('global.close'), type: 'tertiary', testID: 'ConfirmDialogCloseButton', onPress: close }
          : undefined
      }
      onEscape={isNotice ? confirm : showCloseAction ? close : undefined}
    />
  )
}
