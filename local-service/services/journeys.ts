import { animals } from '../animals/records'
import { moveMedia } from '../appointments/media'
import { appointments, type Appointment } from '../appointments/records'
import { wordsFor } from '../languages'
import { nextId } from '../tables'
import { journeys, type Journey } from './journey-records'
import { questions } from './journey-questions'
import { journeyTexts, type JourneyText } from './journey-texts'
import { findService, servicesFor } from './records'
import { showService } from './show-service'

/** A new appointment takes over what the owner answered for one that was never booked, photos included. */
export const findJourney = (appointment: Appointment) => {
  const own = journeys.find(({ appointmentId }) => appointmentId === appointment.id)
  if (own) return own
  const left = journeys.findLast(({ appointmentId, serviceId }) => {
    const earlier = appointments.find(({ id }) => id === appointmentId)
    return (
      earlier?.status === 'pending' && earlier.animalId === appointment.animalId && serviceId === appointment.serviceId
    )
  })
  if (!left) return
  moveMedia(left.appointmentId, appointment.id)
  left.appointmentId = appointment.id
  return left
}

export const beginJourney = (appointment: Appointment) => {
  const { id: appointmentId, ownerId, serviceId } = appointment
  const begun = findJourney(appointment)
  if (begun) return Object.assign(begun, { position: 0, answers: {} })
  const journey: Journey = { id: nextId(), ownerId, appointmentId, serviceId, position: 0, answers: {} }
  journeys.push(journey)
  return journey
}

export const checkpointsOf = ({ position, answers }: Journey, read: (text: JourneyText) => string) =>
  questions.slice(0, position).map(({ type, reference }) => ({
    questionType: type,
    questionReference: reference,
    questionText: read(reference),
    answers: answers[reference] ?? [],
  }))

/** Whoever worries about behaviour is sent to a behaviourist where there is one. */
const recommend = ({ serviceId, answers }: Journey, countryId: number) => {
  const isBehaviour = answers.problem?.[0]?.answerReference === 'problem.behaviour'
  const behaviourist = servicesFor(countryId, true).find(({ key }) => key === 'behavior_counseling')
  return (isBehaviour && behaviourist) || findService(serviceId)
}

/** Reads the texts of a journey, in which the pet has its name. */
export const readerFor = ({ animalId }: Appointment, language: string) => {
  const words = wordsFor(journeyTexts, language)
  const pet = animals.find(({ id }) => id === animalId)?.name ?? ''
  return (text: JourneyText) => words[text].replaceAll('{pet}', pet)
}

/** The next step, as the application shows it. */
export const showStep = (journey: Journey, appointment: Appointment, countryId: number, language: string) => {
  const read = readerFor(appointment, language)
  const readIfThere = (text: string) => (text in journeyTexts.en ? read(text as JourneyText) : undefined)
  const question = questions[journey.position]
  if (!question) {
    const service = recommend(journey, countryId)
    const name = service && showService(service, language).name
    return {
      type: 'recommendation',
      reference: 'recommendation',
      key: read('recommendation'),
      cta: {
        description: read('recommendation.text').replace('{service}', name ?? ''),
        buttonText: read('recommendation.button'),
      },
      recommendation: { serviceId: service?.id },
    }
  }
  const { type, reference, options } = question
  const earlier = journey.answers[reference]
  return {
    type,
    reference,
    key: read(reference),
    cta: { description: readIfThere(`${reference}.text`) },
    ...(options && { answers: options.map(option => ({ id: option, reference: option, key: read(option) })) }),
    ...(earlier && { history: { answers: earlier } }),
  }
}
