import { Sentry } from '~/packages/monitoring'
import { useUserLocale } from '~/packages/service-access'
import { useLazyGetIdsUserProfileQuery, useUpdateIdsUserProfileMutation } from '../api/ids-api'
import { languageChoice } from '../markets/language-choice'

/** Brings the device and the identity service to one language: the one just chosen, else the one that the account keeps. */
export const useIdsPreferredLanguage = () => {
  const [loadProfile] = useLazyGetIdsUserProfileQuery()
  const [updateProfile] = useUpdateIdsUserProfileMutation()
  const { locale, setUserPreferredLanguage } = useUserLocale()

  const setIdsPreferredLanguage = async (countryId: number) => {
    try {
      const keptLanguage = languageChoice.isOf(countryId) ? undefined : (await loadProfile().unwrap()).language
      if (keptLanguage) await setUserPreferredLanguage(keptLanguage)
      else await updateProfile({ language: locale }).unwrap()
      languageChoice.forget()
    } catch (error) {
      Sentry.captureMessage('Failed to set preferred language', { level: 'error', extra: { error } })
    }
  }

  return { setIdsPreferredLanguage }
}
