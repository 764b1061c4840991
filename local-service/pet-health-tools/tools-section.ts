/*
 * Lists the health results that still hold on the clinic page and gives each a button to end it
 * early. A row's button carries the animal and the tool, which run uses to find the latest result
 * again. Expired results get no row, so pressing the button also takes the row away.
 */
import { animals } from '../animals/records'
import { operation, required, sent, type ClinicSection } from '../clinic/section'
import { oneOf, wholeNumber } from '../fields'
import { notFound } from '../refusal'
import { results, resultsOf, stateOf, tools, toolsFor, type Tool } from './records'

const names: Record<Tool, string> = {
  body_condition: 'body condition',
  dental_assessment_dog: 'teeth',
  dental_assessment_cat: 'teeth',
  weight_tracker: 'weight',
}

const isHeld = (animalId: number, tool: Tool) => Date.parse(stateOf(animalId, tool).expiresAt ?? '') > Date.now()

export const toolsSection: ClinicSection = {
  title: 'Health self-checks',
  hint: 'A result that expires asks the owner for a new one.',
  operations: [
    operation({
      name: 'expire-health-tool',
      label: 'Let it expire',
      isForRows: true,
      fields: {
        animalId: required(sent(wholeNumber())),
        tool: required(sent(oneOf(tools))),
      },
      run: ({ animalId, tool }) => {
        const [last] = resultsOf(animalId, tool)
        if (!last) throw notFound('result')
        // With zero days the expiry equals the time of the result, which has passed. The owner's
        // reminder is untouched, so the next weighing gets its usual period.
        last.expiresAfterDays = 0
      },
    }),
  ],
  // Deleted animals and those without any result are dropped before the tools of each are checked.
  rows: () =>
    animals
      .filter(({ id, isDeleted }) => !isDeleted && results.some(({ animalId }) => animalId === id))
      .toReversed()
      .flatMap(animal =>
        toolsFor(animal)
          .filter(tool => isHeld(animal.id, tool))
          .map(tool => ({
            title: `${animal.name}: ${names[tool]}`,
            detail: stateOf(animal.id, tool).lastResult?.replaceAll('_', ' '),
            ownerId: animal.ownerId,
            buttons: [{ operation: 'expire-health-tool', values: { animalId: animal.id, tool } }],
          })),
      ),
}
