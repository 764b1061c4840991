/** @jest-environment node */
import { ask, createOwner, listOf } from '../test-client'

/**
 * The part of a case that the tests read from the answers.
 */
interface ShownCase {
  id: number
  displayName: string
  latestAction: string | null
  status: string
  events: { id: number; type: string; action: string | null }[]
}

/**
 * Follows the cursor until there is no next page and collects the ids in order. Further conditions
 * have to begin with "&", as they are appended to the first one.
 */
const pagesOf = async (token: string, query = '') => {
  const ids: number[] = []
  let cursor = ''
  do {
    // While the cursor is empty the last part is empty too, so the first request names no cursor.
    const answer = await ask(`/api/v2/animal-cases?perPage=10${query}${cursor && `&cursor=${cursor}`}`, { token })
    ids.push(...(answer.data as ShownCase[]).map(({ id }) => id))
    cursor = (answer.cursor as { next: string | null }).next ?? ''
  } while (cursor)
  return ids
}

test('an owner reads all cases page by page, or those of one pet, and nobody else does', async () => {
  // Eleven appointments for Rex and one for Tom make twelve cases. At ten to a page, the last two
  // are reached by the cursor alone.
  const booked = Array.from({ length: 11 }, (_, day) => ({ animal: 'Rex', startsInMinutes: day + 1 }))
  const { token, animals } = await createOwner({
    animals: [{ name: 'Rex' }, { name: 'Tom' }],
    appointments: [...booked, { animal: 'Tom', description: 'Sneezes.' }],
  })
  const all = await pagesOf(token)
  // Different ids are counted, so that a case shown twice cannot make up for a missing one.
  expect(new Set(all).size).toBe(12)
  const ofTom = await pagesOf(token, `&animalId=${animals[1]?.id}`)
  expect(ofTom).toHaveLength(1)

  const { data } = await ask(`/api/v2/animal-cases/${ofTom[0]}`, { token })
  expect((data as ShownCase).events.map(({ type }) => type)).toEqual(['appointment_queue', 'appointment_media'])
  const stranger = await createOwner()
  // A stranger gets the same answer as for a case that does not exist.
  expect(await ask(`/api/v2/animal-cases/${ofTom[0]}`, { token: stranger.token })).toMatchObject({ status: 404 })
})

const journal = { operation: 'journal' }

// Each row gives the expected state, the appointment to start from and the clinic's steps in
// order. The journal comes before the prescription, which would be refused without it. Negative
// minutes put the start in the past.
test.each([
  ['upcoming', { startsInMinutes: 60 }, []],
  ['unassigned', { serviceId: 5 }, []],
  ['tickMedicationPending', { serviceId: 6 }, []],
  ['preparingJournal', { serviceId: 6 }, [{ operation: 'take-on' }]],
  ['journalCompleted', { startsInMinutes: -60 }, [journal]],
  ['prescriptionReady', { startsInMinutes: -60 }, [journal, { operation: 'prescription', text: 'Once a day.' }]],
  ['checkInNeeded', { startsInMinutes: -60 }, [journal, { operation: 'check-in', type: 'veterinarian' }]],
  [
    'caseResolutionCheckInNeeded',
    { startsInMinutes: -60 },
    [journal, { operation: 'check-in', type: 'resolution_check' }],
  ],
])('the clinic can bring a case to "%s"', async (status, appointment, steps) => {
  const wanted = { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', ...appointment }] }
  const { token, animals, appointments } = await createOwner(wanted)
  // One step at a time, since later ones build on earlier ones. The operation names the path and
  // the other details go into the body.
  for (const { operation, ...details } of steps)
    await ask(`/clinic/${operation}`, { method: 'POST', body: { appointmentId: appointments[0]?.id, ...details } })
  // All four wishes are sent, because a case whose wish is not among them is left out.
  const wishes = ['appointments', 'queued', 'checkIns', 'caseResolution'].map(wish => `allow[]=${wish}`).join('&')
  const active = await listOf(`/api/v2/animal-cases/animals/${animals[0]?.id}/active?${wishes}`, token)
  // An array matched this way must also have the same length, so exactly one active case is
  // expected.
  expect(active).toMatchObject([{ appointmentStatus: status }])
})

// The last value is the expected latest action: a note stays new until it is opened, while the
// other two are stored as seen.
test.each([
  ['clinic-referral', {}, null],
  ['product-recommendation', { productCount: 1 }, null],
  ['journal-comment', { comment: 'All is well.' }, 'new'],
])(
  'after the journal was read, a "%s" leaves nothing new but what can be opened',
  async (operation, details, latestAction) => {
    const wanted = { animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: -60 }] }
    const { token, appointments } = await createOwner(wanted)
    const body = { appointmentId: appointments[0]?.id, ...details }
    const { journalId } = await ask('/clinic/journal', { method: 'POST', body })
    // Reading the journal first makes sure that its own event is not what shows up as new.
    await ask(`/api/v2/journals/${String(journalId)}/read`, { method: 'PUT', token })
    await ask(`/clinic/${operation}`, { method: 'POST', body })
    expect(await listOf('/api/v2/animal-cases', token)).toMatchObject([{ latestAction }])
  },
)
