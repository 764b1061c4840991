import { useLayoutEffect, useRef } from 'react'
import { layVeil } from './atoms'

/**
 * What has happened since moves what is there, or takes its place. A press that was meant for that doesn't count. While
 * the given value is undefined there is nothing yet.
 */
export const useVeilAtNews = (shown: unknown) => {
  const last = useRef(shown)
  useLayoutEffect(() => {
    if (last.current !== undefined && shown !== last.current) layVeil()
    last.current = shown
  }, [shown])
}
