/*
 * Runs the cases hook in a test screen against a faked service that records its requests. `open`
 * mounts the screen and returns readers for the latest hook result and the queries sent, so a test
 * drives the hook through the handlers of its latest drawing. Paging, the pull limit and reloads
 * after a change are judged by the ids listed and the requests made.
 */
import { act, waitFor } from '@testing-library/react'
import { openScreens } from '~/packages/navigation/fixtures'
import { animalsApi, appointmentsApi } from '~/packages/service-access'
import { createServiceStore, fakeService } from '~/packages/service-access/fixtures'
import type { AnimalCase } from '../case'
import { aCase, anEvent } from '../case-fixture'
import { casesApi } from '../cases-api'
import { casesReducers } from '../seen-case-events-slice'
import { useCasesOverview } from './use-cases-overview'

const { updateAnimal } = animalsApi.endpoints
const { putMarkJournalAsRead } = appointmentsApi.endpoints
const { markEventInteraction } = casesApi.endpoints

const LIST = 'GET /api/v2/animal-cases'

/** Three cases on two pages. */
const byPage = async ({ url }: Request) => {
  await new Promise(resolve => setTimeout(resolve, 50)) // no service is quicker than the screen is drawn
  // The first page answers any cursor but 'second'. Its `next` leads to the other page, where null
  // ends the list.
  return new URL(url).searchParams.get('cursor') === 'second'
    ? { data: [aCase({ id: 3 })], cursor: { prev: 'first', next: null } }
    : { data: [aCase({ id: 1 }), aCase({ id: 2 })], cursor: { prev: null, next: 'second' } }
}

const open = (answer: unknown = byPage) => {
  const requests = fakeService({ [LIST]: answer, '*': { data: { id: 7 } } })
  // Draws nothing, but keeps each hook result, the last of which `list` reads.
  const draw = jest.fn<null, [ReturnType<typeof useCasesOverview>]>(() => null)
  const List = () => draw(useCasesOverview({}))
  const store = createServiceStore(casesReducers)
  openScreens([{ name: 'AnimalCaseOverviewScreen', component: List }], ['AnimalCaseOverviewScreen'], store)
  const list = () => draw.mock.lastCall![0]
  return {
    store,
    list,
    // The cast holds because the hook is not asked for status headings, so the list has cases
    // only.
    ids: () => list().list.map(entry => (entry as AnimalCase).id),
    asked: () => requests.map(({ url }) => new URL(url).search),
  }
}

afterEach(() => jest.restoreAllMocks())

test('the pages of a list are joined, until there is none left', async () => {
  const { list, ids, asked } = open()
  await waitFor(() => expect(ids()).toEqual([1, 2]))
  act(() => list().onEndReached())
  // The cases already there stay while the second page loads, and the set cursor keeps `isLoading`
  // false. A further call finds no current page to take a cursor from, so it asks for nothing.
  expect([ids(), list().isLoading]).toEqual([[1, 2], false])
  act(() => list().onEndReached()) // while the next page loads
  await waitFor(() => expect(ids()).toEqual([1, 2, 3]))
  act(() => list().onEndReached())
  act(() => list().onPullToRefresh()) // so soon after the list was opened it is up to date
  // Four handler calls made one request beyond the first: the others met a page still loading, a
  // `next` of null and the five-second pull limit.
  expect(asked()).toEqual(['?perPage=10', '?perPage=10&cursor=second'])
})

test('the cases of a pet that has another name are listed anew, from the first page on', async () => {
  const { store, list, ids } = open()
  await waitFor(() => expect(ids()).toEqual([1, 2]))
  act(() => list().onEndReached())
  await waitFor(() => expect(ids()).toHaveLength(3))
  // The query holds the second page's cursor at this point. Its reloading makes the hook drop the
  // joined cases and begin again, hence three ids become two.
  act(() => void store.dispatch(updateAnimal.initiate({ id: 7, params: { name: 'Bello' } })))
  await waitFor(() => expect(ids()).toEqual([1, 2]))
})

type Store = ReturnType<typeof createServiceStore>

test.each([
  ['a journal', 'journal', ({ dispatch }: Store) => dispatch(putMarkJournalAsRead.initiate(107))],
  ['a prescription', 'prescription', ({ dispatch }: Store) => dispatch(markEventInteraction.initiate({ eventId: 7 }))],
])('the cases are listed anew once the service knows that %s was read', async (_name, type, markAsRead) => {
  // Read anew for each answer, so setting it to null changes what the next request gets.
  let action: string | null = 'new'
  const { store, ids, asked } = open(() => ({ data: [aCase({ events: [anEvent(7, type, { action })] })] }))
  // List requests carry a query string and the marking requests do not, which tells them apart.
  const listed = () => asked().filter(query => query !== '')
  await waitFor(() => expect(ids()).toEqual([5]))
  action = null
  await act(async () => void (await markAsRead(store)))
  await waitFor(() => expect(listed()).toHaveLength(2))
  await act(async () => void (await markAsRead(store))) // it is news no longer
  expect(listed()).toHaveLength(2)
})
