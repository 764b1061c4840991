/*
 * Tests Home for an owner with several pets and for one with recommended products. The chosen pet
 * decides which services are shown, and it must survive a reload, follow a link and stay in step
 * with the header that appears on scrolling. The other tests hold back, fail or delay answers from
 * the clinic, to see that booking stays possible and that the layout keeps still.
 */
import { setTimeout } from 'node:timers/promises'
import type { Page } from '@playwright/test'
import { expectAccessible } from './accessibility'
import { expect, test } from './outside'
import { petInRow } from './pet-row'

const pets = [{ name: 'Bella' }, { name: 'Tom', type: 'cat' }, { name: 'Hops', type: 'rodent' }]

/**
 * Chosen means both that the row marks the pet as pressed and that the services have appeared, so
 * later steps can press them.
 */
const expectChosen = async (page: Page, name: string) => {
  await expect(petInRow(page, name)).toHaveAttribute('aria-pressed', 'true')
  await expect(page.getByTestId('ServiceCardListContainer')).toBeVisible()
}

test.describe('an owner with several pets', () => {
  test.use({ ownerHas: { animals: pets } })

  test('finds the pet that was chosen last, and turns to another one', async ({ page, owner: _owner }) => {
    await page.goto('/')
    // Nothing was chosen before, and the last pet of the list above is the one selected.
    await expectChosen(page, 'Hops')
    await expectAccessible(page.getByTestId('HomeScreen'))

    await petInRow(page, 'Tom').click()
    await expectChosen(page, 'Tom')
    await page.reload()
    await expectChosen(page, 'Tom')

    // A small window, so that there is something to scroll.
    await page.setViewportSize({ width: 390, height: 400 })
    await page.getByTestId('HomeScreenScrollView').hover()
    await page.mouse.wheel(0, 400)
    // The row has a button with the same name, so the arrow tells the one in the sticky header
    // apart.
    await page
      .getByRole('button', { name: 'Tom' })
      .filter({ has: page.getByTestId('stickyPetHeader-chevronIcon') })
      .click()
    await page.getByRole('radio', { name: 'Bella' }).click()
    await expectChosen(page, 'Bella')
    // Choosing from the header must also bring the row back into view.
    await expect(petInRow(page, 'Bella')).toBeInViewport()
  })

  test('comes by a link to the pet that it names, each time', async ({ page, owner: _owner, send }) => {
    await page.goto('/')
    await expectChosen(page, 'Hops')
    // The link needs the pet's number, which is given out only at run time, so it is taken from
    // the first digits of the test id: "…17-text" gives 17. Without digits this would be NaN and
    // the link would name no pet.
    const bella = Number(
      (
        await petInRow(page, 'Bella')
          .getByTestId(/-text$/)
          .getAttribute('data-testid')
      )?.match(/\d+/)?.[0],
    )

    await send('link', { link: `quilmar://home/selectedanimal/${bella}` })
    await expectChosen(page, 'Bella')
    await petInRow(page, 'Tom').click()
    await expectChosen(page, 'Tom')
    // The very same link again, after another pet was chosen: it must work a second time although
    // its address has not changed.
    await send('link', { link: `quilmar://home/selectedanimal/${bella}` })
    await expectChosen(page, 'Bella')
    await page.reload()
    await expectChosen(page, 'Bella')
  })

  test('can book while the cases never come, and asks again for services that failed', async ({
    page,
    request,
    clinic,
    owner,
  }) => {
    // The handler neither answers nor passes the request on, so it stays pending for the whole
    // test.
    await page.route(/\/animal-cases\/animals\/\d+\/active/, () => {})
    const key = owner.email
    // This failure lasts until it is ended for the same key. It has to be ended before the retry,
    // or the services would fail again.
    await request.post(`${clinic}/failures`, { data: { kind: '500', path: '/api/v2/service', key } })
    await page.goto('/')
    await page.getByRole('dialog', { name: 'Server unreachable' }).getByRole('button').click()
    await request.post(`${clinic}/end-failures`, { data: { key } })
    await page.getByTestId('HomeServicesRetry').click()
    await page.getByTestId('ServiceCardContent-veterinary').click()
    await expect(page.getByTestId('ServiceDetailsScreenPetName')).toContainText('Hops')
  })
})

test.describe('an owner to whom a vet has recommended products', () => {
  test.use({ ownerHas: { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: -60 }] } })

  test('sees no service move, however late the answers come', async ({ page, request, clinic, records }) => {
    const [appointment] = await records<{ id: number }>('/api/v2/appointments')
    const data = { appointmentId: appointment!.id, productCount: 2 }
    for (const operation of ['journal', 'product-recommendation'])
      await request.post(`${clinic}/${operation}`, { data })
    // Each answer is held back for 300 ms, so that the services are drawn while other parts of
    // Home are still on their way.
    await page.route('**/api/**', async route => {
      await setTimeout(300)
      await route.continue()
    })

    await page.goto('/')
    const services = page.getByTestId('ServiceCardVerticalContainer')
    // These are distances from the top of the window, one per service, not the sizes of the cards.
    const readHeights = () => services.evaluateAll(cards => cards.map(card => card.getBoundingClientRect().y))
    await services.first().waitFor()
    const heights = await readHeights()
    await expect(page.getByTestId('ProductRecommendations')).toBeVisible()
    // The positions are compared only after the products and a price for each service have come.
    // Earlier there would have been nothing yet to push them down.
    await expect(page.getByTestId('PriceSectionText')).toHaveCount(heights.length)
    expect(await readHeights()).toEqual(heights)
  })
})
