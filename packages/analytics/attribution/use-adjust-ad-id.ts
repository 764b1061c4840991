import { useEffect, useState } from 'react'
import { attribution } from '~/packages/platform/attribution'

/** What the attribution service calls this installation; an empty text until it has told. */
export const useAdjustAdId = () => {
  const [adId, setAdId] = useState('')
  useEffect(() => attribution.readInstallationId(setAdId), [])
  return { adId }
}
