import { createTable } from '../tables'

interface GivenAnswer {
  answerReference: string
  answerText: string
}

/** What an owner has answered before a booking. */
export interface Journey {
  id: number
  ownerId: number
  appointmentId: number
  /** The one that the owner chose; the appointment may take another that is recommended. */
  serviceId: number
  /** How many questions are answered. */
  position: number
  /** By question. Those after the position stay, for an owner who has only gone back. */
  answers: Partial<Record<string, GivenAnswer[]>>
}

export const journeys = createTable<Journey>()
