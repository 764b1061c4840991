/*
 * Lets the clinic set the values of experiments, for everyone or under a key, and hands the
 * application those that fit its request. Saving adds an entry and never changes an older one; the
 * answer is merged from the fitting entries at each request.
 */
import { Hono } from 'hono'
import { textRecord } from '../fields'
import { fitsKey } from './key'
import { choiceField, operation, ownerField, sent, type ClinicSection } from './section'

/** An empty text takes a value back. */
const settings: { values: Record<string, string>; key?: string }[] = []

/** The experiments' values; where the clinic set none, the application keeps its own. */
export const remoteConfigRoutes = new Hono().get('/', async context => {
  let found: Record<string, string> = {}
  // Entries are merged in the order they were saved, so the latest wins for each name.
  for (const { values, key } of settings) if (await fitsKey(key, context)) found = { ...found, ...values }
  // Empty values are removed only after the merge. Dropped earlier, an empty text could not cancel
  // an older value, which would come back.
  return context.json(Object.fromEntries(Object.entries(found).filter(([, value]) => value !== '')))
})

/**
 * Builds the value from name and choice: healthy_pet_question with show gives
 * healthy_pet_question_show.
 */
const experiment = (label: string, name: string, on: string, off: string) =>
  choiceField(label, [
    ['', 'As built'],
    [`${name}_${on}`, 'Yes'],
    [`${name}_${off}`, 'No'],
  ])

export const experimentSection: ClinicSection = {
  title: 'Experiments',
  hint: 'The application asks for them when it starts.',
  operations: [
    operation({
      name: 'remote-config',
      label: 'Save',
      fields: {
        __experiment_04_25_healthy_pet_question: experiment(
          'Healthy-pet question after adding a pet',
          'healthy_pet_question',
          'show',
          'hide',
        ),
        __experiment_05_25_follow_up_same_vet: experiment(
          'Same vet for a follow-up',
          'follow_up_same_vet',
          'enabled',
          'disabled',
        ),
        __experiment_06_13_check_in_pill: experiment('Pill of the check-in', 'check_in_pill', 'enabled', 'disabled'),
        values: sent(textRecord),
        key: ownerField('Only for'),
      },
      run: ({ values, key, ...chosen }) => {
        // A field that was not sent must not become a key, or its undefined would cover an earlier
        // value in the merge.
        const named = Object.entries(chosen).filter(([, value]) => value !== undefined)
        // Values typed freely come last and override a choice of the same name.
        settings.push({ values: { ...(Object.fromEntries(named) as Record<string, string>), ...values }, key })
        return { note: 'Saved. Start the application again.' }
      },
    }),
  ],
}
