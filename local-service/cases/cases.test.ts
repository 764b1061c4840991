/** @jest-environment node */
import { ask, createOwner } from '../test-client'

interface ShownCase {
  id: number
  displayName: string
  latestAction: string | null
  status: string
  events: { id: number; type: string; action: string | null }[]
}

const pagesOf = async (token: string, query = '') => {
  const ids: number[] = []
  let cursor = ''
  do {
    const answer = await ask(`/api/v2/animal-cases?perPage=10${query}${cursor && `&cursor=${cursor}`}`, { token })
    ids.push(...(answer.data as ShownCase[]).map(({ id }) => id))
    cursor = (answer.cursor as { next: string | null }).next ?? ''
  } while (cursor)
  return ids
}

test('an owner reads all cases page by page, or those of one pet, and nobody else does', async () => {
  const booked = Array.from({ length: 11 }, (_, day) => ({ animal: 'Rex', startsInMinutes: day + 1 }))
  const { token, animals } = await createOwner({
    animals: [{ name: 'Rex' }, { name: 'Tom' }],
    appointments: [...booked, { animal: 'Tom', description: 'Sneezes.' }],
  })
  const all = await pagesOf(token)
  expect(new Set(all).size).toBe(12)
  const ofTom = await pagesOf(token, `&animalId=${animals[1]?.id}`)
  expect(ofTom).toHaveLength(1)

  const { data } = await ask(`/api/v2/animal-cases/${ofTom[0]}`, { token })
  expect((data as ShownCase).events.map(({ type }) => type)).toEqual(['appointment_queue', 'appointment_media'])
  const stranger = await createOwner()
  expect(await ask(`/api/v2/animal-cases/${ofTom[0]}`, { token: stranger.token })).toMatchObject({ status: 404 })
})
