import { fireEvent, screen, waitFor } from '@testing-library/react'
import i18n from '~/packages/localisation'
import { openRoutes, openScreens, plainScreens } from '~/packages/navigation/fixtures'
import { createMockAnimal, createServiceStore } from '~/packages/service-access/fixtures'
import { contentCardsReducers, type ContentCard } from '~/src/content-cards'
import type { HomeContentCard } from '~/src/pet-health-tools'
import { HealthCheckCardsSection } from './health-check-cards-section'
import { SpecialOffersCardsSection } from './special-offers-cards-section'

/**
 * The overrides come last and win over the defaults, so a test names only the fields it cares
 * about.
 */
const aCard = (id: string, card: Partial<ContentCard> = {}): ContentCard => ({
  id,
  type: 'Classic',
  title: `Card ${id}`,
  cardDescription: '',
  pinned: false,
  created: 0,
  twBackgroundColor: '',
  twTitleColor: '',
  twBodyColor: '',
  ...card,
})

const animal = createMockAnimal({ name: 'Bella' })

const open = (section: () => React.JSX.Element) =>
  openScreens(
    [
      { name: 'TabNavigator', component: section },
      ...plainScreens('SeeAllSpecialOffersScreen', 'SeeAllHealthChecksScreen', 'SeeAllHealthToolsScreen'),
    ],
    ['TabNavigator'],
    createServiceStore(contentCardsReducers),
  )

/**
 * The record mixes several kinds of entry. Those without an impression become empty arrays, which
 * flatMap drops; a missing record gives an empty list.
 */
const impressions = () =>
  (globalThis.developmentRecord?.customerMessaging ?? []).flatMap(entry =>
    'impression' in entry ? entry.impression : [],
  )

beforeAll(() => i18n.changeLanguage('en_GB'))
beforeEach(() => {
  globalThis.developmentRecord = {}
})

test('one offer stands by itself, counts as seen at once, and is drawn when the pet’s data are there', async () => {
  // Returns a component, since the navigator wants one to mount rather than an element.
  const section = (isLoading: boolean) => () => (
    <SpecialOffersCardsSection animal={animal} cards={[aCard('1')]} enableShowAllButton isLoading={isLoading} />
  )
  const { unmount } = open(section(true))
  await waitFor(() => expect(impressions()).toEqual(['1']))
  // The impression is already recorded here although the section is still blank: logging doesn't
  // wait for the pet's data.
  expect(screen.getByTestId('SpecialOffersCardsSection').textContent).toBe('')
  unmount()

  open(section(false))
  expect((await screen.findByTestId('SpecialOffersHeader')).textContent).toBe('Special offers for Bella')
  expect(screen.getByText('Card 1')).toBeTruthy()
  fireEvent.click(screen.getByTestId('SpecialOffersSeeAllButton'))
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe('SeeAllSpecialOffersScreen'))
})

test('an offer is drawn as its extras say, and a press is told to the service before its link opens', async () => {
  // Stubbed so that the link opens no window and the call can be observed.
  const openTab = jest.spyOn(window, 'open').mockReturnValue(null)
  const extras = { 'image-align': 'center', 'disclaimer-text': 'While stocks last', 'campaign-badge-right': '-20%' }
  const card = aCard('1', { image: 'https://a.example/1.png', url: 'https://shop.com/1', extras })
  open(() => <SpecialOffersCardsSection animal={animal} cards={[card]} enableShowAllButton={false} isLoading={false} />)
  await screen.findByText('While stocks last')
  expect(screen.getByText('-20%')).toBeTruthy()
  // The card does have an image, yet with 'image-align' set to 'center' no element with this id is
  // drawn.
  expect(screen.queryByTestId('SpecialOfferCardImage')).toBeNull()
  expect(screen.queryByTestId('SpecialOffersSeeAllButton')).toBeNull()

  fireEvent.click(screen.getByText('Shop now'))
  await waitFor(() => expect(openTab).toHaveBeenCalled())
  // The click is looked up among all entries, because the record also holds impressions.
  expect(globalThis.developmentRecord?.customerMessaging).toContainEqual({ click: '1' })
})

const tool = { type: 'custom', tool: { tool: 'body_condition' } } as HomeContentCard
const fromBraze = (id: string): HomeContentCard => ({ type: 'from_braze', card: aCard(id) })

// Two or more tools lead to the tools screen, even beside two health checks. With at most one
// tool, two health checks lead to theirs. One of each gives no button.
test.each([
  ['several health checks', [fromBraze('1'), fromBraze('2')], 'SeeAllHealthChecksScreen'],
  ['several health checks and one tool', [tool, fromBraze('1'), fromBraze('2')], 'SeeAllHealthChecksScreen'],
  ['several tools', [tool, tool, fromBraze('1'), fromBraze('2')], 'SeeAllHealthToolsScreen'],
  ['one of each', [tool, fromBraze('1')], undefined],
])('"Show all" of the health checks: %s', async (_name, cards, target) => {
  open(() => <HealthCheckCardsSection animal={animal} cards={cards} isLoading={false} />)
  await screen.findByTestId('HealthCheckCardsHeader')
  const button = screen.queryByTestId('HealthCheckShowAllButton')
  // Ends the case without a target here, so the press below can count on a button.
  if (!target) return expect(button).toBeNull()
  fireEvent.click(button!)
  await waitFor(() => expect(openRoutes()?.at(-1)).toBe(target))
})
