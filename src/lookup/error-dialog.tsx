/*
 * Shows a failed request in a dialog, with words of its own for a pet name that is taken and the
 * service's message for the rest.
 */
import { useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { AnimalApiErrorCode, hasDataProperty, wasTold } from '~/packages/service-access'
import { Dialog } from '~/packages/ui-kit'

interface Refusal {
  errorCode?: string
  message?: string
}

/** Tells why a pet could not be linked. It is given the error of the screen's request. */
export const ErrorDialog = ({ error }: { error?: unknown }) => {
  const { t } = useTranslation()
  // Holds the error that was closed, not a flag: the same object stays hidden, while a new error
  // opens the dialog again even if its content is equal.
  const [readError, setReadError] = useState<unknown>()
  // An error without data, such as a lost connection, gives an empty object, so both fields are
  // undefined and the general title is used.
  const { errorCode, message } = ((hasDataProperty(error) && error.data) || {}) as Refusal
  const isNameTaken = errorCode === AnimalApiErrorCode.NAME_ALREADY_EXISTS

  const close = () => setReadError(error)

  return (
    <Dialog
      testID="LookupErrorDialog"
      visible={!!error && error !== readError && !wasTold(error)}
      title={t(
        isNameTaken ? 'features.animals.animal_already_exist_dialog_title' : 'features.lookup.error_dialog_title',
      )}
      message={isNameTaken ? t('features.animals.animal_already_exist_dialog_message') : message}
      actionDirection="vertical"
      primaryAction={{
        text: t(isNameTaken ? 'features.animals.back' : 'features.lookup.error_dialog_confirm'),
        onPress: close,
      }}
      onEscape={close}
    />
  )
}
