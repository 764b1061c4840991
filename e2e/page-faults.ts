import type { Page } from '@playwright/test'

const MOST_TIMES = 5
const WITHIN_MS = 4000

/** Within a short time, so it isn't an owner who asks so often: a part of the page comes and goes, and loads anew each time. */
const isAskedAgainAndAgain = (times: number[]) =>
  times.some((time, position) => time - (times[position - MOST_TIMES] ?? -Infinity) < WITHIN_MS)

/** Gives what went wrong in a page, though a journey may have passed it by. */
export const watchPage = (page: Page) => {
  const errors: string[] = []
  const timesOf = new Map<string, number[]>()
  page.on('pageerror', error => {
    // The journeys' own scripts find no storage on the browser's page for a lost connection.
    if (error.name !== 'SecurityError') errors.push(String(error.stack ?? error))
  })
  page.on('request', request => {
    if (request.method() !== 'GET' || !request.url().includes('/api/')) return
    timesOf.set(request.url(), [...(timesOf.get(request.url()) ?? []), Date.now()])
  })
  return () => [
    ...errors,
    ...[...timesOf]
      .filter(([, times]) => isAskedAgainAndAgain(times))
      .map(([url, { length }]) => `asked ${length} times for ${url}`),
  ]
}
