import { useLayoutEffect, useRef } from 'react'
import { layVeil } from '~/packages/ui-kit/atoms'

/** What has happened since moves what is there, or takes its place. A press that was meant for that doesn't count. */
export const useVeilAtNews = (loaded: unknown) => {
  const last = useRef(loaded)
  useLayoutEffect(() => {
    if (last.current && loaded !== last.current) layVeil()
    last.current = loaded
  }, [loaded])
}
