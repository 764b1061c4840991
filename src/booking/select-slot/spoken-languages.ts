import type { Slot } from '../slot'

type Languages = Slot['veterinarian']['languages']

/** "en" of "en_GB". Some vets have "uk" for the English that is spoken there. */
const languageOf = (code: string) => {
  const [language] = code.split('_')
  return language === 'uk' ? 'en' : language
}

/** What a vet speaks, the owner's own language first. */
export const spokenLanguages = (languages: Languages, locale: string) => {
  const isOwn = ({ language_code }: Languages[number]) => languageOf(language_code) === languageOf(locale)
  const names = [...languages.filter(isOwn), ...languages.filter(language => !isOwn(language))].map(
    ({ language_code, name }) => (languageOf(language_code) === 'en' ? 'English' : name),
  )
  return [...new Set(names)]
}
