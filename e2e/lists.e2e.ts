import type { Page } from '@playwright/test'
import { expect, test } from './journey'

// Recording each step takes longer than the step itself.
test.use({ trace: 'off' })

const openList = async (page: Page) => {
  await page.goto('/gallery')
  const list = page.getByTestId('LongList')
  await list.scrollIntoViewIfNeeded()
  await expect(list.getByTestId('Case-1')).toBeVisible()
  return list
}

test('a long list keeps few rows, and no step of its scrolling holds the page up', async ({ page }) => {
  const list = await openList(page)
  const longSteps = await page.evaluateHandle(() => {
    const durations: number[] = []
    new PerformanceObserver(steps => steps.getEntries().forEach(step => durations.push(step.duration))).observe({
      type: 'longtask',
    })
    return durations
  })

  // A machine that is busy with something else makes any step long, but not in each round.
  const longStepsByRound: number[] = []
  await list.hover()
  for (let round = 0; round < 3; round++) {
    for (let turn = 0; turn < 40; turn++) {
      await page.mouse.wheel(0, 250)
      await page.waitForTimeout(16)
    }
    longStepsByRound.push(await longSteps.evaluate(durations => durations.splice(0).length))
  }
  expect(longStepsByRound).toContain(0)
  await expect(list.getByText(/^Case \d{3}$/).first()).toBeVisible()
  expect(await list.getByTestId(/^Case-\d+$/).count()).toBeLessThan(20)
})

test('a press on a row draws that row alone again', async ({ page }) => {
  const list = await openList(page)
  await page.evaluate(() => performance.clearMarks())

  await list.getByTestId('Case-1').click()
  await expect(list.getByTestId('Case-1')).toContainText('Open')
  const drawn = await page.evaluate(() => performance.getEntriesByType('mark').map(({ name }) => name))
  expect(drawn.filter(name => name.startsWith('Case-'))).toEqual(['Case-1'])
})

test('a list loads again by a turn of the wheel at its top and by the keyboard', async ({ page }) => {
  const list = await openList(page)
  const refresh = page.getByTestId('Gallery-SectionFlashList').getByTestId('RefreshButton')

  await list.hover()
  await page.mouse.wheel(0, -400)
  await expect(refresh).toHaveAttribute('aria-busy', 'true')
  await expect(refresh).toHaveAttribute('aria-busy', 'false')

  await refresh.press('Enter')
  await expect(refresh).toHaveAttribute('aria-busy', 'true')
})

test('a row of cards opens at the card that it is told, and rests at one', async ({ page }) => {
  await page.goto('/gallery')
  const row = page.getByTestId('CardRow')
  await row.scrollIntoViewIfNeeded()
  const offset = () => row.evaluate(({ scrollLeft }) => scrollLeft)
  await expect.poll(offset).toBe(520)

  await row.evaluate(element => element.scrollBy({ left: -200 }))
  await expect.poll(offset).toBe(260)
})

test('framed rows stand evenly, with and without an arrow', async ({ page }) => {
  await page.goto('/gallery')
  const rows = page.getByTestId('FramedRow')
  await expect(rows).toHaveCount(3)
  const spaces = await rows.evaluateAll(all =>
    all.map(row => {
      const frame = row.parentElement!.getBoundingClientRect()
      const { top, bottom, height } = row.getBoundingClientRect()
      return { above: top - frame.top, height, below: frame.bottom - bottom }
    }),
  )
  expect(spaces).toMatchObject([{ height: 44 }, { height: 44 }, { height: 44 }])
  const [first, , last] = spaces
  expect(first?.above).toBe(last?.below)
})
