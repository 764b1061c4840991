import { animals } from '../animals/records'
import { appointments } from '../appointments/records'
import { createChoice } from '../clinic/key'
import { choiceField, operation, ownerField, required, type ClinicSection } from '../clinic/section'
import { journeys } from './journey-records'

const choices = [
  ['usual', 'The next question'],
  ['none', 'No questions for this service'],
  ['stuck', 'They can’t go on'],
  ['refused', 'The answer is refused'],
  ['unknown', 'A step that the application doesn’t know'],
] as const

const { choose, choiceFor } = createChoice<(typeof choices)[number][0]>('usual')

export const journeySettingFor = choiceFor

export const journeySection: ClinicSection = {
  title: 'Questions before a booking',
  hint: 'What comes next, until you change it.',
  operations: [
    operation({
      name: 'journeys',
      label: 'Save',
      fields: { next: required(choiceField('What comes next', choices)), key: ownerField('Only for') },
      run: ({ next, key }) => {
        choose(next, key)
        return { note: 'Saved.' }
      },
    }),
  ],
  rows: () =>
    journeys.toReversed().map(({ ownerId, appointmentId, answers }) => {
      const animalId = appointments.find(({ id }) => id === appointmentId)?.animalId
      const texts = Object.values(answers).flatMap(given => given?.map(({ answerText }) => answerText) ?? [])
      return {
        title: animals.find(({ id }) => id === animalId)?.name ?? '',
        detail: texts.filter(Boolean).join(' · '),
        ownerId,
      }
    }),
}
