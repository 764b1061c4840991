import { useEffect, useRef, useState } from 'react'
import { t, type PlainTextKey } from '~/packages/localisation'
import { showAlert } from '~/packages/platform/system-alert'
import { AnimalApiErrorCode, hasDataProperty, wasTold } from '~/packages/service-access'
import { Dialog } from '~/packages/ui-kit'

type Texts = Record<'title' | 'message' | 'buttonText', PlainTextKey>

const refusals: Record<string, Texts | undefined> = {
  [AnimalApiErrorCode.NAME_ALREADY_EXISTS]: {
    title: 'features.animals.animal_already_exist_dialog_title',
    message: 'features.animals.animal_already_exist_dialog_message',
    buttonText: 'features.animals.back',
  },
  [AnimalApiErrorCode.ANIMAL_HAS_BOOKED_APPOINTMENT]: {
    title: 'features.animals.animal_has_booked_appointments_dialog_title',
    message: 'features.animals.animal_has_booked_appointments_dialog_message',
    buttonText: 'features.animals.delete_error_action',
  },
}

const getErrorCode = (error: unknown) =>
  hasDataProperty(error) ? String((error.data as { errorCode?: string } | null)?.errorCode) : ''

/** What the dialog says of a refused request; refusals without words of their own leave it hidden. */
export const getAnimalApiErrorDialogProps = (error?: unknown) => {
  const texts = refusals[getErrorCode(error)]
  if (!texts) return { visible: false, title: '', message: '', buttonText: '' }
  return { visible: true, title: t(texts.title), message: t(texts.message), buttonText: t(texts.buttonText) }
}

/** Tells why a pet could not be changed. It is given the error of the screen's request. */
export const AnimalApiErrorDialog = ({ error }: { error?: unknown }) => {
  const [readError, setReadError] = useState<unknown>()
  const { visible, title, message, buttonText } = getAnimalApiErrorDialogProps(error)

  const toldError = useRef<unknown>(undefined)
  useEffect(() => {
    // A screen that was hidden meanwhile draws the same error again.
    if (!error || visible || wasTold(error) || toldError.current === error) return
    toldError.current = error
    showAlert('Something went wrong, please try again!')
  }, [error, visible])

  const close = () => setReadError(error)

  return (
    <Dialog
      testID="AnimalApiErrorDialog"
      visible={visible && error !== readError}
      title={title}
      message={message}
      actionDirection="vertical"
      primaryAction={{ text: buttonText, onPress: close }}
      onEscape={close}
    />
  )
}
