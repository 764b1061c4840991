import { Sentry } from '~/packages/monitoring'
import { useUserLocale } from '~/packages/service-access'
import { useLazyGetIdsUserProfileQuery, useUpdateIdsUserProfileMutation } from '../api/ids-api'

/** Brings the device and the identity service to one language. What the owner chose there wins. */
export const useIdsPreferredLanguage = () => {
  const [loadProfile] = useLazyGetIdsUserProfileQuery()
  const [updateProfile] = useUpdateIdsUserProfileMutation()
  const { locale, setUserPreferredLanguage } = useUserLocale()

  const setIdsPreferredLanguage = async () => {
    try {
      const { language } = await loadProfile().unwrap()
      if (language) await setUserPreferredLanguage(language)
      else await updateProfile({ language: locale }).unwrap()
    } catch (error) {
      Sentry.captureMessage('Failed to set preferred language', { level: 'error', extra: { error } })
    }
  }

  return { setIdsPreferredLanguage }
}
