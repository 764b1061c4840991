/*
 * Sends offers to an owner and looks at how Home and the full list show them. Cards come in two
 * ways, posted while Home is open or given to the owner beforehand. The tests cover which pet an
 * offer is meant for, when offers may appear beside parts that load more slowly, and how a hundred
 * of them are swiped and scrolled.
 */
import { expect, test } from './journey'
import { holdAnswer } from './network'

/**
 * Extras given by a test are spread last, so they add to the feed type or replace it.
 */
const offer = (title: string, extras = {}) => ({ title, extras: { 'feed-type': 'special-offers', ...extras } })

test.use({ permissions: ['camera', 'microphone'], ownerHas: { animals: [{ name: 'Rex', type: 'dog' }] } })

test('a card that arrives while Home is open appears, and leads on when it is pressed', async ({
  page,
  request,
  clinic,
  owner,
}) => {
  await page.goto('/')
  await expect(page.getByTestId('ServiceCardListContainer')).toBeVisible()
  for (const card of [
    offer('For cats alone', { 'animal-type': 'cat' }),
    { ...offer('All our offers', { 'animal-type': 'dog' }), url: 'quilmar://all-special-offers' },
  ])
    await request.post(`${clinic}/card`, { data: { to: owner.email, ...card } })

  const card = page.getByTestId('SpecialOffersCardsSection').getByTestId('SpecialOfferCard')
  // This check takes a single card, so it would also fail if the one for cats stood on Home beside
  // it.
  await expect(card).toHaveText(/All our offers/)
  await card.getByRole('button').click()
  const list = page.getByTestId('SeeAllSpecialOffersScreenList')
  // The full list leaves out no animal: the offer for cats is here, though the owner has a dog.
  await expect(list.getByText('For cats alone')).toBeVisible()
})

test.describe('two dogs', () => {
  test.use({ ownerHas: { animals: [{ name: 'Rex' }, { name: 'Bella' }], cards: [offer('15% off collars')] } })

  test('the checks of the pet that an owner turns to push down no offers that are read', async ({
    page,
    owner: _owner,
  }) => {
    const offers = page.getByTestId('SpecialOffersHeader')
    await page.goto('/')
    await expect(offers).toHaveText('Special offers for Bella')
    // Set once Home has loaded for Bella, so the request that is held is the one for Rex.
    const tools = await holdAnswer(page, /\/animal-health\/\d+\/tools$/)

    await page.getByTestId('iconPetList').getByRole('button', { name: 'Rex' }).click()
    await expect(page.getByTestId('ServiceCardListContainer')).toBeVisible()
    await page.waitForTimeout(1500) // so long the other parts wait for each other
    // As long as the checks are missing the offers stay away, because checks that came in above
    // them would push them down.
    await expect(offers).toHaveCount(0)
    await tools.give()
    await expect(page.getByTestId('HealthCheckCardsHeader')).toBeVisible()
    await expect(offers).toHaveText('Special offers for Rex')
  })
})

test.describe('many cards', () => {
  const numbers = Array.from({ length: 100 }, (_, index) => index + 1)
  test.use({
    ownerHas: {
      animals: [{ name: 'Rex', type: 'dog' }],
      cards: numbers.map(number => ({ ...offer(`Offer ${number}.`), created: 1_000_000 - number })),
    },
  })

  test('offers are swiped through on Home and listed in full, of which only those near are drawn', async ({
    page,
    owner: _owner,
  }) => {
    await page.goto('/')
    const row = page.getByTestId('SpecialOffersCarousel').getByTestId('ContentCardCarousel')
    const offset = () => row.evaluate(({ scrollLeft }) => scrollLeft)
    await expect.poll(offset).toBeGreaterThan(0)
    const margin = async (title: string) => {
      const card = row.getByTestId('SpecialOfferCard').filter({ hasText: title })
      // A card that isn't drawn has no box and gives -1, which none of the expected margins
      // equals.
      return Math.round((await card.boundingBox())?.x ?? -1)
    }
    expect(await margin('Offer 1.')).toBe(20)
    await row.evaluate(element => element.scrollBy({ left: 250 }))
    const { width } = page.viewportSize()!
    // The margin is 7.5% of the width, counted up to 480 pixels: 400 gives 30, and 1280 gives 36.
    await expect.poll(() => margin('Offer 2.')).toBe(Math.round(0.075 * Math.min(width, 480)))

    await page.getByTestId('SpecialOffersSeeAllButton').click()
    const list = page.getByTestId('SeeAllSpecialOffersScreenList')
    await expect(list.getByText('Offer 1.')).toBeVisible()
    await list.hover()
    // Sixty turns of 400 pixels make up to 24,000, with a pause of about a frame so that cards can
    // be drawn on the way.
    for (let turn = 0; turn < 60; turn++) {
      await page.mouse.wheel(0, 400)
      await page.waitForTimeout(16)
    }
    await expect(list.getByText('Offer 100.')).toBeVisible()
    // At the end of a hundred offers fewer than thirty are in the document, so those scrolled past
    // have been taken out again.
    expect(await list.getByTestId('SpecialOfferCard').count()).toBeLessThan(30)
  })
})
