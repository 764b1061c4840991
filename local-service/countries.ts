/*
 * Holds the table of markets and serves it, with their regions and languages, over routes that
 * need no sign-in. Other code finds a market by its numeric id, which is also the key to the
 * regions.
 */
import { Hono } from 'hono'
import { MOCK_COUNTRY_REGIONS, MOCK_COUNTRY_REGIONS_CA } from '../packages/service-access/fixtures/regions'
import { readFields, wholeNumber } from './fields'
import { notFound } from './refusal'

/**
 * The order of `languages` matters: the first is the fallback for an owner without a language, so
 * in Norway `nb_NO` comes before `en_GB`. `localization` is its own code and may differ from the
 * region: Sweden has `sv` but `SE`.
 */
export const countries = [
  {
    id: 124,
    localization: 'ca',
    name: 'Canada',
    regionCode: 'CA',
    languages: ['en_CA', 'fr_CA'],
    timezone: 'America/Toronto',
  },
  {
    id: 208,
    localization: 'dk',
    name: 'Danmark',
    regionCode: 'DK',
    languages: ['da_DK'],
    timezone: 'Europe/Copenhagen',
  },
  {
    id: 246,
    localization: 'fi',
    name: 'Suomi',
    regionCode: 'FI',
    languages: ['fi_FI'],
    timezone: 'Europe/Helsinki',
  },
  {
    id: 276,
    localization: 'de',
    name: 'Deutschland',
    regionCode: 'DE',
    languages: ['de_DE'],
    timezone: 'Europe/Berlin',
  },
  {
    id: 578,
    localization: 'no',
    name: 'Norge',
    regionCode: 'NO',
    languages: ['nb_NO', 'en_GB'],
    timezone: 'Europe/Oslo',
  },
  {
    id: 752,
    localization: 'sv',
    name: 'Sverige',
    regionCode: 'SE',
    languages: ['sv_SE'],
    timezone: 'Europe/Stockholm',
  },
  {
    id: 826,
    localization: 'uk',
    name: 'United Kingdom',
    regionCode: 'GB',
    languages: ['en_GB'],
    timezone: 'Europe/London',
  },
  {
    id: 840,
    localization: 'en',
    name: 'United States',
    regionCode: 'US',
    languages: ['en_US'],
    timezone: 'America/New_York',
  },
]

/**
 * `undefined` in the type makes readers handle markets that have no entry.
 */
const regionsByCountry: Record<number, object[] | undefined> = {
  840: MOCK_COUNTRY_REGIONS,
  124: MOCK_COUNTRY_REGIONS_CA,
}

export const countryIds = countries.map(({ id }) => id)

/** Asked before anybody has signed in. */
export const countryRoutes = new Hono()
  .get('/countries', context =>
    context.json({
      data: countries.map(({ id, localization, name, regionCode }) => ({ id, localization, name, regionCode })),
    }),
  )
  .get('/regions', context => {
    // Without a market these are the states of the United States, the one market that asks for them at the start.
    const { countryId = 840 } = readFields(context.req.query(), { countryId: wholeNumber() })
    // A market without regions, such as 208, gets an empty list and not an error.
    return context.json({ data: regionsByCountry[countryId] ?? [] })
  })
  .get('/translations/:countryId/market-languages', context => {
    // Text such as `dk` becomes NaN, matches no id and ends as not found.
    const country = countries.find(({ id }) => id === Number(context.req.param('countryId')))
    if (!country) throw notFound('market')
    // A bare array, without the `data` wrapper of the two routes above.
    return context.json(country.languages)
  })
