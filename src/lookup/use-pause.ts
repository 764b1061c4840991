import { useLater } from '~/packages/navigation'

/** Waits for a while. For a screen that has closed by then, nothing follows. */
export const usePause = () => {
  const later = useLater()
  return (milliseconds: number) => new Promise<void>(resolve => later(milliseconds, resolve))
}
