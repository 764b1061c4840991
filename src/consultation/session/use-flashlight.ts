/*
 * Switches the torch and remembers whether it is on, for the button that shows it.
 */
import { useState } from 'react'
import { t } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { FlashlightManager } from '~/packages/platform/video'
import { useOneAtATime } from '~/packages/ui-kit'

/** The torch beside the back camera. */
export const useFlashlight = () => {
  const { showConfirm } = useGlobalDialog()
  const [torchOn, setTorchOn] = useState(false)

  const [toggleFlashlight] = useOneAtATime(async () => {
    try {
      // The state follows only after the switch has succeeded. On a failure torchOn keeps its old
      // value and the owner gets a dialog.
      await FlashlightManager.switchState(!torchOn, 'back')
      setTorchOn(!torchOn)
    } catch {
      showConfirm({
        title: t('global.error_boundary.header'),
        message: t('features.consultation.flashlight_not_supported'),
        buttonText: t('global.close'),
      })
    }
  })

  return { torchOn, toggleFlashlight }
}
