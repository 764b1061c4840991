import { useCallback, useEffect, useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { AudioRoutesManager, type AudioRoute } from '~/packages/platform/call-audio'

/** Where the vet is heard, and where else the owner could hear them. */
export const useAudioRoutes = () => {
  const { t } = useTranslation()
  const [availableRoutes, setAvailableRoutes] = useState<AudioRoute[]>([])
  const [currentRoute, setCurrentRoute] = useState<AudioRoute>()

  const refreshRoutes = useCallback(async () => {
    try {
      setAvailableRoutes(await AudioRoutesManager.getAvailableAudioRoutes())
      setCurrentRoute(await AudioRoutesManager.getCurrentAudioRoute())
    } catch (error) {
      Sentry.captureMessage('Error in fetching audio routes', { extra: { error } })
    }
  }, [])

  useEffect(() => AudioRoutesManager.onAudioRouteChanged(() => void refreshRoutes()), [refreshRoutes])

  const findHeadsets = useCallback(async () => {
    try {
      await AudioRoutesManager.findHeadsets()
    } catch (error) {
      Sentry.captureMessage('Error in finding headsets', { extra: { error } })
    }
  }, [])

  const selectRoute = async (route: AudioRoute) => {
    try {
      await AudioRoutesManager.selectAudioRoute(route.type)
      setCurrentRoute(route)
      void refreshRoutes()
    } catch (error) {
      Sentry.captureMessage('Error in selecting audio route', { extra: { route, error } })
    }
  }

  const getAudioRouteCustomName = (route?: AudioRoute) => {
    const type = route?.type || 'Unknown'
    if (type === 'Speaker') return t('features.consultation.video_options.value_speaker')
    if (type === 'Phone') return t('features.consultation.video_options.value_phone')
    return route?.name || type
  }

  return { availableRoutes, currentRoute, selectRoute, refreshRoutes, findHeadsets, getAudioRouteCustomName }
}
