import { useEffect, useRef } from 'react'
import { AppState } from 'react-native'
import { useSelector } from 'react-redux'
import { trackingEvent } from '~/packages/analytics'
import { Config, isProduction } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { getSelectedAnimal } from '~/packages/service-access'
import { openLink } from '../in-app-browser/open-link'

const webSite = isProduction() ? Config.WEBSITE_URL : Config.WEBSITE_STAGING_URL

const shelves: Partial<Record<string, string>> = { dog: '/djurtyp/hund', cat: '/djurtyp/katt' }

/** A second press within this time belongs to the first. */
const DOUBLE_PRESS_MS = 1000

/** Opens the web shop in the browser, at the shelf for the selected pet, and notes the owner's return. */
export const useShopNavigation = () => {
  const { t } = useTranslation()
  const species = useSelector(getSelectedAnimal)?.animalType.key ?? ''
  const isShopOpen = useRef(false)
  const pressedAt = useRef(-Infinity)

  useEffect(() => {
    const subscription = AppState.addEventListener('change', state => {
      if (state !== 'active' || !isShopOpen.current) return
      isShopOpen.current = false
      trackingEvent('return_from_device_browser')
    })
    return () => subscription.remove()
  }, [])

  const navigateToShop = () => {
    if (performance.now() - pressedAt.current < DOUBLE_PRESS_MS) return
    pressedAt.current = performance.now()
    const campaign = `utm_source=app&utm_medium=nav_bar&utm_campaign=${t('features.shop.tab_name')}`
    const url = `${webSite}/sv/butik${shelves[species] ?? ''}?${campaign}`
    trackingEvent('shop_menu_click')
    isShopOpen.current = true
    openLink(url, {}, true).catch(() =>
      Sentry.captureMessage('Failed to open shop in device browser', { extra: { url } }),
    )
  }

  return { navigateToShop }
}
