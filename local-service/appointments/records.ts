import { createTable } from '../tables'
import type { Vet } from '../vets'

export interface Journal {
  id: number
  anamnesis: string
  currentStatus: string
  diagnosis: string
  /** HTML. */
  treatment: string
  recommendation: string
  prescription: string
  signedAt: string
  vet: Vet
  isUnread: boolean
}

/** `pending` until the owner has booked a time or joined the queue: until then it is in no list. */
export type AppointmentStatus = 'pending' | 'booked' | 'queued' | 'cancelled' | 'ended'

export interface QueueStatus {
  /** Requests for a prescription are answered within days, calls within minutes. */
  unit: 'minutes' | 'business_days'
  estimatedWaitingTime: number
  estimatedWaitingTimeRange: { min: number; max: number } | null
  placementInQueue: number
  slotDuration: number
}

export interface Appointment {
  id: number
  ownerId: number
  createdAt: string
  animalId: number
  serviceId: number
  /** A follow-up belongs to the case of the consultation before it. */
  caseId: number
  status: AppointmentStatus
  description: string
  weightInGrams: number | null
  /** The booked time; a queued appointment has none. */
  booking: { id: number; dateTime: string; vet: Vet } | null
  queueStatus: QueueStatus | null
  durationMinutes: number
  endedAt: string | null
  events: string[]
  journal: Journal | null
  areaOfConcern?: string
}

export const appointments = createTable<Appointment>()

/** A booked time that is still to come. */
export const isAhead = ({ booking, status }: Appointment) =>
  status === 'booked' && booking !== null && new Date(booking.dateTime) > new Date()
