/*
 * Offers one menu action that refetches the texts for the user's locale and reports the outcome in
 * an alert.
 */
import { useSyncLokalise } from '~/packages/localisation'
import { showAlert } from '~/packages/platform/system-alert'
import { useUserLocale } from '~/packages/service-access'
import type { DeveloperMenuItem } from './developer-menu-item'

/** Brings corrected texts at once. */
export const useForceFetchTranslations = () => {
  const { locale } = useUserLocale()
  const { fetchFromLokalise, loadStoredTranslations } = useSyncLokalise(locale)

  const forceFetchTranslations: DeveloperMenuItem = {
    title: '🌐 Force fetch translations',
    infoMode: true,
    onPress: async () => {
      // The stored texts are loaded only when the fetch returned no failure, so the first step
      // that fails supplies the message and the second is skipped.
      const failure = (await fetchFromLokalise()) ?? (await loadStoredTranslations())
      if (failure) showAlert('Error', JSON.stringify({ message: failure.message }))
      else showAlert('Success', 'Translations fetched successfully')
    },
  }
  return { forceFetchTranslations }
}
