import { useRef, useState } from 'react'
import { t } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { FlashlightManager } from '~/packages/platform/video'

/** The torch beside the back camera. */
export const useFlashlight = () => {
  const { showConfirm } = useGlobalDialog()
  const [torchOn, setTorchOn] = useState(false)
  const isSwitching = useRef(false)

  const toggleFlashlight = async () => {
    if (isSwitching.current) return
    isSwitching.current = true
    try {
      await FlashlightManager.switchState(!torchOn, 'back')
      setTorchOn(!torchOn)
    } catch {
      showConfirm({
        title: t('global.error_boundary.header'),
        message: t('features.consultation.flashlight_not_supported'),
        buttonText: t('global.close'),
      })
    } finally {
      isSwitching.current = false
    }
  }

  return { torchOn, toggleFlashlight }
}
