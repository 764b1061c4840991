/*
 * Checks which side wins when the device and the identity service differ in language. The device
 * starts with nb_NO and the profile with en_GB, so the outcome tells whose language was taken.
 */
import { COUNTRY_DETAILS } from '~/packages/constants'
import i18n from '~/packages/localisation'
import { getPreferredLanguage, setPreferredLanguage } from '~/packages/service-access'
import { fakeService } from '~/packages/service-access/fixtures'
import { languageChoice } from '../markets/language-choice'
import { openWith } from '../sign-in-fixture'
import { useIdsPreferredLanguage } from './use-ids-preferred-language'

const { NO, UK } = COUNTRY_DETAILS

afterEach(() => i18n.changeLanguage('en_GB'))

test.each([
  ['just chosen for its market, which it keeps', NO.id, 'nb_NO'],
  ['that it had, after a choice for another market', UK.id, 'en_GB'],
])('who signs in to a Norwegian account gets the language %s', async (_name, marketOfChoice, language) => {
  const requests = fakeService({ '*': { language: 'en_GB' } })
  const { store, run } = openWith(useIdsPreferredLanguage)
  await run(() => Promise.resolve(store.dispatch(setPreferredLanguage('nb_NO'))))
  // Noted for NO, the choice fits the account: the profile is not loaded and nb_NO is sent. Noted
  // for UK, it does not, so en_GB is taken over and nothing is sent.
  languageChoice.note(marketOfChoice)

  await run(({ setIdsPreferredLanguage }) => setIdsPreferredLanguage(NO.id))
  expect(getPreferredLanguage(store.getState())).toBe(language)
  const sent = requests.filter(({ method }) => method === 'PUT').map(request => request.json())
  expect(await Promise.all(sent)).toEqual(language === 'nb_NO' ? [{ language }] : [])
  // Used or not, the choice is forgotten, so it can't decide a later sign-in.
  expect(languageChoice.isOf(marketOfChoice)).toBe(false)
})
