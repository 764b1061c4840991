import { useRef, type RefObject } from 'react'
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import type { HomeContentCard } from '~/src/pet-health-tools'

/** Tells analytics once of each section of cards that the owner has scrolled to. The sections lie side by side in the scrolled content. */
export const useCheckBrazeCardsVisibility = ({
  targetedHealthCheckCards,
}: {
  targetedHealthCheckCards: HomeContentCard[]
}) => {
  const specialOffersRef = useRef<View>(null)
  const vetTipsRef = useRef<View>(null)
  const healthCheckCardsRef = useRef<View>(null)
  const seen = useRef(new Set<RefObject<View | null>>())

  const handleScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const top = nativeEvent.contentOffset.y
    const bottom = top + nativeEvent.layoutMeasurement.height
    const check = (section: RefObject<View | null>, content: string) => {
      if (seen.current.has(section)) return
      section.current?.measure((_x, y, _width, height) => {
        const isInSight = height > 0 && y >= top && y + height <= bottom
        if (!isInSight || seen.current.has(section)) return
        seen.current.add(section)
        handleEventTracker('home_content_seen', { content })
      })
    }

    check(specialOffersRef, 'special_offers_card')
    check(vetTipsRef, 'vet_tips_card')
    const hasTool = targetedHealthCheckCards[0]?.type !== 'from_braze'
    check(healthCheckCardsRef, hasTool ? 'health_tool' : 'health_check_card')
  }

  return { specialOffersRef, vetTipsRef, healthCheckCardsRef, handleScroll }
}
