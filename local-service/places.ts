/*
 * Suggests Canadian addresses for typed text and gives the city, province and postal code of a
 * chosen one. A suggestion's placeId is its position in the fixed list, and the second route uses
 * that position to find the place again.
 */
import { Hono } from 'hono'
import { listOf, readBody, readFields, text } from './fields'
import { notFound } from './refusal'

/**
 * Reordering or removing entries changes which place an id already handed out stands for.
 */
const places = [
  ['Maple Avenue', 'Toronto', 'Ontario', 'ON', 'M4W 1A5'],
  ['Queen Street West', 'Toronto', 'Ontario', 'ON', 'M5V 2B7'],
  ['Main Street', 'Hamilton', 'Ontario', 'ON', 'L8P 1H6'],
  ['Elgin Street', 'Ottawa', 'Ontario', 'ON', 'K2P 1L4'],
  ['Main Street', 'Vancouver', 'British Columbia', 'BC', 'V6A 2S7'],
  ['Granville Street', 'Vancouver', 'British Columbia', 'BC', 'V6Z 1L2'],
  ['Government Street', 'Victoria', 'British Columbia', 'BC', 'V8W 1X3'],
  ['Rue Sainte-Catherine', 'Montréal', 'Québec', 'QC', 'H3B 1A6'],
  ['Rue Saint-Jean', 'Québec', 'Québec', 'QC', 'G1R 1N8'],
  ['Stephen Avenue', 'Calgary', 'Alberta', 'AB', 'T2P 1G1'],
  ['Jasper Avenue', 'Edmonton', 'Alberta', 'AB', 'T5J 1N9'],
  ['Portage Avenue', 'Winnipeg', 'Manitoba', 'MB', 'R3B 2B3'],
  ['Broadway Avenue', 'Saskatoon', 'Saskatchewan', 'SK', 'S7N 1B3'],
  ['Barrington Street', 'Halifax', 'Nova Scotia', 'NS', 'B3J 1Z6'],
  ['Water Street', 'St. John’s', 'Newfoundland and Labrador', 'NL', 'A1C 1A1'],
  ['King Street', 'Fredericton', 'New Brunswick', 'NB', 'E3B 1E5'],
] as const

/**
 * NFD splits a letter from its accent, which is then removed, so "Quebec" finds "Québec" and
 * "montreal" finds "Montréal".
 */
const plain = (words: string) => words.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase()

/** Every street has every number, so what the owner typed stands in what is suggested. */
const suggest = (input: string) => {
  // Separates a leading house number from the street. "12 Main" gives "12" and "Main", which
  // matches positions 2 and 4 and suggests "12 Main Street, Hamilton, ON, Canada" and its namesake
  // in Vancouver. A number alone leaves no street and suggests nothing.
  const [, number = '', street = ''] = /^\s*(\d*)\s*(.*)$/.exec(input) ?? []
  return places.flatMap(([name, city, , code], index) =>
    street && plain(`${name}, ${city}`).includes(plain(street.trim()))
      ? [{ placeId: `${index}`, text: { text: `${number} ${name}, ${city}, ${code}, Canada`.trim() } }]
      : [],
  )
}

/** Canadian addresses, in the words of the outside service that phones ask. */
export const placeRoutes = new Hono()
  .post('/places:autocomplete', async context => {
    const readers = { input: text(), includedRegionCodes: listOf(text(2)) }
    const { input, includedRegionCodes = ['ca'] } = readFields(await readBody(context), readers, ['input'])
    // A search limited to other countries gets an empty list, not an error.
    const suggestions = includedRegionCodes.includes('ca') ? suggest(input) : []
    return context.json({ suggestions: suggestions.slice(0, 5).map(placePrediction => ({ placePrediction })) })
  })
  .get('/places/:id', context => {
    // An id that isn't a number becomes NaN, finds no entry and ends as not found, like a position
    // past the end.
    const place = places[Number(context.req.param('id'))]
    if (!place) throw notFound('place')
    const [, city, province, , postalCode] = place
    return context.json({
      addressComponents: [
        { longText: city, types: ['locality', 'political'] },
        { longText: province, types: ['administrative_area_level_1', 'political'] },
        { longText: postalCode, types: ['postal_code'] },
      ],
    })
  })
