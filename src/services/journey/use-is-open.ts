import { useEffect, useRef } from 'react'

/** Whether the screen is still there. An answer that comes after the owner has left it opens nothing. */
export const useIsOpen = () => {
  const isOpen = useRef(false)
  useEffect(() => {
    isOpen.current = true
    return () => {
      isOpen.current = false
    }
  }, [])
  return isOpen
}
