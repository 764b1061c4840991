/*
 * Holds how the shown language changes and how a key finds its text. The language and the
 * downloaded texts are state of the module that all tests here share, so each test ends by going
 * back to British English. Catalogs load asynchronously, which is why a change is awaited before a
 * text is read.
 */
import { act, render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { Sentry } from '~/packages/monitoring'
import i18n, { findKey, t, Trans, useTranslation, type AvailableLanguages } from '.'
import { baseCatalogs } from './texts/catalogs'

afterEach(() => i18n.changeLanguage('en_GB'))

test('the latest of several wishes for a language wins, and a code without a catalog changes nothing', async () => {
  // All three run at once: the Danish wish is overtaken by the German one, and the last has no
  // catalog and so doesn't count as a wish.
  await Promise.all([i18n.changeLanguage('da_DK'), i18n.changeLanguage('de_DE'), i18n.changeLanguage('xx_XX')])
  expect([i18n.language, t('global.cancel')]).toEqual(['de_DE', 'Abbrechen'])
})

test('a language whose texts could not be fetched comes as soon as they can', async () => {
  jest.useFakeTimers()
  jest.spyOn(Sentry, 'captureException').mockImplementation()
  // Only the first load fails; the next attempt reaches the real catalog.
  jest.spyOn(baseCatalogs, 'sv_SE').mockRejectedValueOnce(new Error('Failed to fetch'))
  await i18n.changeLanguage('sv_SE')
  expect(i18n.language).toBe('en_GB')
  // The repeated attempt waits on a timer. The async variant also lets promises settle between
  // timers, which the load needs.
  await jest.advanceTimersByTimeAsync(10_000)
  expect([i18n.language, t('global.cancel')]).toEqual(['sv_SE', 'Avbryt'])
  jest.useRealTimers()
})

test('downloaded texts lie over the catalog, whichever comes first', async () => {
  // These texts arrive before the catalog does. The empty text and the plain text in place of a
  // branch must not hide what the catalog has, as "Avbryt" and "Butikk" show.
  i18n.addTexts('nb_NO', { global: { ok: 'Greit', cancel: '' }, features: 'no branch' })
  await i18n.changeLanguage('nb_NO')
  expect([t('global.ok'), t('global.cancel'), t('features.shop.tab_name')]).toEqual(['Greit', 'Avbryt', 'Butikk'])

  // A second download adds to the first, so "Greit" stays.
  i18n.addTexts('nb_NO', { global: { close: 'Lukk igjen' } })
  expect([t('global.ok'), t('global.close')]).toEqual(['Greit', 'Lukk igjen'])
})

// French uses the singular for zero, English the plural.
test.each([
  ['en_GB', 0, '0 seconds'],
  ['en_GB', 1, '1 second'],
  ['en_GB', 2, '2 seconds'],
  ['fr_CA', 0, '0 seconde'],
  ['fr_CA', 2, '2 secondes'],
] satisfies [AvailableLanguages, number, string][])('%s counts %i: %s', async (language, count, text) => {
  await i18n.changeLanguage(language)
  expect(i18n.t('global.second', { count })).toBe(text)
})

test('a missing text is reported on the console and shows its key', () => {
  const log = jest.spyOn(console, 'error').mockImplementation()
  // The cast gets a key without a text past the compiler.
  expect(t('global.nothing' as 'global.ok')).toBe('global.nothing')
  expect(log).toHaveBeenCalledWith('"global.nothing" not found.')
  log.mockRestore()
})

test('a value of the service finds its text, or none', () => {
  const find = (day: string) => findKey(`utilities.internationalization.getPrettifiedDay.${day}`)
  // "constructor" is found on the prototype of a plain object, so it checks that inherited names
  // don't count as texts.
  expect([find('monday'), find('someday'), find('constructor')]).toEqual([
    'utilities.internationalization.getPrettifiedDay.monday',
    undefined,
    undefined,
  ])
})

test('what is on the screen follows the language, and tags mark words', async () => {
  const Screen = () => {
    const { t } = useTranslation({ keyPrefix: 'features.booking' })
    return (
      <Text>
        {t('call_in_hr', { count: 2 })}
        <Trans i18nKey="features.cases.cancel_information" components={{ bold: <Text testID="strong" /> }} />
      </Text>
    )
  }
  render(<Screen />)
  expect(screen.getByText(/2 hours/)).toBeTruthy()
  const english = screen.getByTestId('strong').textContent
  // `act` waits until the new catalog is in and the screen has been drawn again.
  await act(() => i18n.changeLanguage('da_DK'))
  expect(screen.getByText(/2 timer/)).toBeTruthy()
  expect(screen.getByTestId('strong').textContent).not.toBe(english)
})
