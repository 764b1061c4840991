/** @jest-environment node */
import { ask, createOwner } from '../test-client'

interface Question {
  slug: string
  type: string
  options: { slug: string }[]
}

const toolsOf = '/api/v2/animal-health'

/** Takes the first answer of each question, or the last. */
const answersTo = (questions: unknown, position: 0 | -1) =>
  (questions as Question[]).map(({ slug, type, options }) => {
    // `at` accepts -1 for the last option, which plain indexing would not.
    const option = options.at(position)?.slug
    // Information screens are missing from this lookup, so they fall through to the fixed word
    // that evaluate expects for them.
    const answer = { single_choice: option, multiple_choice: [option] }[type] ?? 'information_screen_seen'
    return { question: slug, answer }
  })

// The rows reach both ends of the body scale and two grades of teeth. The dog's first body answers
// weigh -2, -1 and -1, in sum -4, so underweight; the cat's last weigh 2, 1 and 0, in sum 3, so
// overweight. For teeth the highest weight counts: the dog's first answers peak at 1, the cat's
// last at 2.
test.each([
  ['dog', 'body_condition', 0, 'underweight'],
  ['cat', 'body_condition', -1, 'overweight'],
  ['dog', 'dental_assessment_dog', 0, 'early_signs'],
  ['cat', 'dental_assessment_cat', -1, 'needs_attention'],
] as const)('a %s’s answers to "%s" give a result, which is kept until it expires', async (type, tool, at, result) => {
  const { token, animals } = await createOwner({ animals: [{ name: 'Rex', type }] })
  const animalId = animals[0]?.id
  const path = `${toolsOf}/${animalId}/tools`
  const { questions } = await ask(`${path}/${tool}`, { token })

  // Leaving out one question, even a mere information screen, must refuse the whole set.
  const [first, ...others] = answersTo(questions, at)
  expect(await ask(`${path}/${tool}`, { token, method: 'POST', body: { answers: others } })).toMatchObject({
    status: 422,
  })
  const answers = [first, ...others]
  expect(await ask(`${path}/${tool}`, { token, method: 'POST', body: { answers } })).toMatchObject({ result })
  const isDue = async () => {
    const record = (await ask(path, { token }))[tool] as { lastResult: string; expiresAt: string }
    expect(record.lastResult).toBe(result)
    return Date.parse(record.expiresAt) <= Date.now()
  }
  expect(await isDue()).toBe(false)
  // Expiring sets the period to zero days, so the result stays while its expiry date falls back to
  // the moment it was made.
  await ask('/clinic/expire-health-tool', { method: 'POST', body: { animalId, tool } })
  expect(await isDue()).toBe(true)
})

test('a weighing changes the pet, the history and what is due, and keeps the chosen reminder', async () => {
  const { token, animals } = await createOwner({ animals: [{ name: 'Rex' }] })
  const id = animals[0]?.id
  const path = `${toolsOf}/${id}/tools/weight_tracker`
  const weigh = (answer: string) => {
    const answers = [{ question: 'animal_health.weight_tracker.weight.title', answer }]
    return ask(path, { token, method: 'POST', body: { answers } })
  }
  // Zero lies below the smallest accepted weight of 1 gram.
  expect(await weigh('0')).toMatchObject({ status: 422 })
  await weigh('12500')
  // The interval is set between two weighings, so the second shows that 180 days carry over to a
  // new result instead of the default 30.
  await ask(`${path}/interval`, { token, method: 'PUT', body: { expiryInterval: 180 } })
  await weigh('12300')

  const history = await ask(`${path}/results`, { token })
  expect(history).toMatchObject({ 0: { result: '12300', expiry_interval: 180 }, 1: { result: '12500' } })
  expect(await ask(`/api/v2/animals/${id}`, { token })).toMatchObject({ data: { weightInGrams: 12300 } })
  expect(await ask(`${toolsOf}/tools`, { token })).toMatchObject({
    0: {
      animalId: id,
      tools: { body_condition: { lastPerformedAt: null }, weight_tracker: { expiresAt: expect.any(String) as string } },
    },
  })
  const stranger = await createOwner()
  expect(await ask(`${path}/results`, { token: stranger.token })).toMatchObject({ status: 403 })
})
