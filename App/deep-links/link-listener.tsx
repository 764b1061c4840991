import { useEffect } from 'react'
import { onLink } from '~/packages/platform/links'
import { openLink } from './open-link'

/** Follows the links that reach the running application. */
export const LinkListener = () => {
  useEffect(() => onLink(link => void openLink(link)), [])
  return null
}
