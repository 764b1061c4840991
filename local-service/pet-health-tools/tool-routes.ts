/*
 * Serves the health checks to signed-in owners: what is due, the questionnaires, the weight
 * history and new results. Routes with an id first look up the animal for the owner, so the tools
 * on offer follow that pet's type. A questionnaire is shown by one route and judged by evaluate in
 * another, and only a complete set of answers is stored. Weighing has its own POST route,
 * registered before the general one because Hono tries handlers in order.
 */
import { Hono } from 'hono'
import { animalsOf, findAnimalOf } from '../animals/animals'
import { oneOf, listOf, pathNumber, readBody, readFields, text, wholeNumber } from '../fields'
import { requestLanguage, wordsFor } from '../languages'
import { signedIn, type SignedIn } from '../owners'
import { notFound, Refusal } from '../refusal'
import { questionnaireTexts } from './questionnaire-texts'
import { evaluate, showQuestionnaire } from './questionnaires'
import { addResult, remindAfter, resultsOf, stateOf, toolsFor } from './records'

const wrongAnswers = () => new Refusal(422, 'VALIDATION_FAILED', 'Please check: answers.')

/**
 * The answer is passed on as it came, because its shape depends on the question: a slug, a list of
 * slugs, the word for a seen screen or a weight. Whoever uses it has to check it.
 */
const answered = (value: unknown) => {
  const { question } = readFields(value, { question: text() }, ['question'])
  return { question, answer: (value as { answer?: unknown }).answer }
}

const readAnswers = (body: unknown) => readFields(body, { answers: listOf(answered) }, ['answers']).answers

/** Whoever shares a pet may check and weigh it too. */
export const toolRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/tools', context =>
    context.json(
      animalsOf(context.get('owner')).map(animal => ({
        animalId: animal.id,
        tools: Object.fromEntries(
          toolsFor(animal).map(tool => {
            // The last result is left out of this summary; the list for a single pet includes it.
            const { lastPerformedAt, expiresAt } = stateOf(animal.id, tool)
            return [tool, { lastPerformedAt, expiresAt }]
          }),
        ),
      })),
    ),
  )
  .get('/:id/tools', context => {
    const animal = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
    const words = wordsFor(questionnaireTexts, requestLanguage(context))
    return context.json(
      Object.fromEntries(
        toolsFor(animal).map(tool => [tool, { tool, title: words[tool], ...stateOf(animal.id, tool) }]),
      ),
    )
  })
  .get('/:id/tools/weight_tracker/results', context => {
    const { id } = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
    return context.json(
      resultsOf(id, 'weight_tracker').map(({ createdAt, result, expiresAfterDays }) => ({
        createdAt,
        result,
        expiry_interval: expiresAfterDays,
      })),
    )
  })
  .post('/:id/tools/weight_tracker', async context => {
    const animal = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
    // Only the first answer is read, and an empty list leaves it undefined, which the check below
    // refuses.
    const [sent] = readAnswers(await readBody(context))
    // Accepts 1 to 1,000,000 grams, so up to a tonne.
    const grams = wholeNumber(1, 1_000_000)(sent?.answer)
    if (sent?.question !== 'animal_health.weight_tracker.weight.title' || grams === undefined) throw wrongAnswers()
    addResult(animal, 'weight_tracker', String(grams))
    return context.json({ result: String(grams) }, 201)
  })
  .put('/:id/tools/weight_tracker/interval', async context => {
    const animal = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
    const { expiryInterval } = readFields(await readBody(context), { expiryInterval: wholeNumber(1, 3650) }, [
      'expiryInterval',
    ])
    // Stored weighings other than the latest keep their old period, as the history shows.
    remindAfter(animal, expiryInterval)
    return context.json({ expiryInterval })
  })
  .get('/:id/tools/:tool', context => {
    const animal = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
    // Choosing from the pet's own tools makes the cat's dental check unknown for a dog, even
    // though the tool exists.
    const tool = oneOf(toolsFor(animal))(context.req.param('tool'))
    // The weight tracker has no questionnaire, so it must be turned away before showQuestionnaire
    // looks one up.
    if (!tool || tool === 'weight_tracker') throw notFound('health tool')
    return context.json(showQuestionnaire(tool, animal.name, requestLanguage(context)))
  })
  .post('/:id/tools/:tool', async context => {
    const animal = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
    const tool = oneOf(toolsFor(animal))(context.req.param('tool'))
    if (!tool || tool === 'weight_tracker') throw notFound('health tool')
    const result = evaluate(tool, readAnswers(await readBody(context)))
    // Throwing before addResult keeps incomplete answers from replacing the last valid result.
    if (result === undefined) throw wrongAnswers()
    addResult(animal, tool, result)
    return context.json({ result }, 201)
  })
