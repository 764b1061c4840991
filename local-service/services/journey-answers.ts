import { hasMedium } from '../appointments/media'
import type { Appointment } from '../appointments/records'
import { flag, listOf, readFields, text, wholeNumber } from '../fields'
import { Refusal } from '../refusal'
import { questions } from './journey-questions'
import type { Journey } from './journey-records'
import type { JourneyText } from './journey-texts'

const answerFields = {
  reference: (value: unknown) => (typeof value === 'number' ? wholeNumber()(value) : text()(value)),
  freeTextAnswer: text(1000),
  number: text(30, /^(0|[1-9]\d*)(\.\d+)?$/),
  isImage: flag,
}

export const readAnswers = listOf(value => readFields(value, answerFields, ['reference']))

type Answers = NonNullable<ReturnType<typeof readAnswers>>

/** Keeps the answer to the question that it names: the latest one, or an earlier one that is answered anew. */
export const keepAnswer = (
  journey: Journey,
  appointment: Appointment,
  { questionReference, answers = [] }: { questionReference: string; answers?: Answers },
  read: (text: JourneyText) => string,
) => {
  const position = questions.findIndex(({ reference }) => reference === questionReference)
  const question = questions[position]
  const refuse = () => {
    throw new Refusal(422, 'VALIDATION_FAILED', 'This is no answer to the question.')
  }
  if (!question || position > journey.position) return refuse()

  const { type, options = [] } = question
  const given = answers.map(({ reference, freeTextAnswer, number }) => {
    const option = options.find(known => known === reference)
    const isMedium = type === 'image_upload' && hasMedium(appointment.id, Number(reference))
    const answerText = option ? read(option) : type === 'number' ? number : isMedium ? '' : freeTextAnswer
    return answerText === undefined ? refuse() : { answerReference: String(reference), answerText }
  })
  const needed = ['welcome_screen', 'image_upload'].includes(type) ? 0 : 1
  if (given.length < needed || (given.length > 1 && !['multiple_choice', 'image_upload'].includes(type)))
    return refuse()

  journey.answers[questionReference] = given
  journey.position = position + 1
}
