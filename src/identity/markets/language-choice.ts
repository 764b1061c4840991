import { deviceKeyValueStore } from '~/packages/platform/key-value-store'

const KEY = 'LANGUAGE_CHOSEN_IN'

/** In which market a visitor has chosen from its languages. The account that they sign in to keeps the choice. */
export const languageChoice = {
  note: (countryId: number) => deviceKeyValueStore.set(KEY, countryId),
  isOf: (countryId: number) => deviceKeyValueStore.getString(KEY) === String(countryId),
  forget: () => deviceKeyValueStore.remove(KEY),
}
