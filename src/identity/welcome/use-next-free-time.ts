import { useCallback } from 'react'
import { Config } from '~/packages/constants'
import { useVisitEffect } from '~/packages/navigation'
import { useCountry, useLazyGetNextAvailableSlotQuery } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'

const REPEAT_MS = 60_000

const isShown = featureConfigurations.showWelcomePreambleSlotText && !Config.PARTNER_URL

/** The hour of the next free time with a vet, asked for again each minute while the screen is open. */
export const useNextFreeTime = () => {
  const { selectedCountryId: countryId } = useCountry()
  const [load, { currentData }] = useLazyGetNextAvailableSlotQuery()

  useVisitEffect(
    useCallback(() => {
      if (!isShown || !countryId) return
      const ask = () => void load({ countryId })
      ask()
      const timer = setInterval(ask, REPEAT_MS)
      return () => clearInterval(timer)
    }, [countryId, load]),
  )

  return currentData?.time ?? ''
}
