import { useEffect, useState } from 'react'
import { useConsultationPermissions } from '~/src/identity'

const ASK_AGAIN_MS = 10_000

/** Whether the vet may see and hear the owner. It goes on asking until they may, or the room closes. */
export const useCheckPermissions = () => {
  const { askForPermissions, hasRequiredVideoRoomPermissions } = useConsultationPermissions()
  const [areGranted, setAreGranted] = useState(false)

  useEffect(() => {
    let isOpen = true
    let timer: ReturnType<typeof setTimeout>
    const check = async () => {
      const isGranted = await hasRequiredVideoRoomPermissions().catch(() => false)
      if (isOpen) setAreGranted(isGranted)
      return isGranted
    }
    const ask = async () => {
      await check() // the question about notifications must not keep the vet waiting
      await askForPermissions().catch(() => {})
      if (!(await check()) && isOpen) timer = setTimeout(() => void ask(), ASK_AGAIN_MS)
    }
    void ask()
    return () => {
      isOpen = false
      clearTimeout(timer)
    }
  }, [askForPermissions, hasRequiredVideoRoomPermissions])

  return areGranted
}
