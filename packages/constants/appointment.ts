import type { AnimalTypeKey } from './animal-types'

/** One consultation: booked, queued or requested. */
export interface Appointment {
  id: number
  description?: string
  animal: {
    id: number
    name: string
    animalType: { id: number; key: AnimalTypeKey; name: string }
    insuranceCompany?: { name: string } | null
  }
  /** The booked time; null for a queued appointment and a prescription request. */
  booking: Booking | null
  service: { id: number; name: string; key: string; channel: string }
  slot?: { duration: number; fullDuration?: number } | null
  endedAt: string | null
  /** Marks of news, such as "journal" for one that nobody has read yet. */
  events: string[]
  journal: { id: number; prescription?: string | null } | Journal | null
  queueStatus?: QueueStatus | null
  isQueuedAppointment?: boolean
  areaOfConcern?: string
  caseId?: number
  customerId?: number
  bookingId?: number | null
  serviceId?: number
  status?: string
  vetOnline?: string | null
  vetOffline?: string | null
}

export interface Booking {
  id: number
  /** ISO 8601, in UTC. */
  dateTime: string
  veterinary: { id: number; displayName: string; avatarUrl: string }
  formattedDate?: string
}

export interface QueueStatus {
  unit: 'minutes' | 'business_days'
  estimatedWaitingTime: number
  estimatedWaitingTimeRange?: { min: number; max: number } | null
  placementInQueue: number
  slotDuration?: number
}

/** The vet's record of one appointment. */
export interface Journal {
  id: number
  anamnesis: string
  currentStatus: string
  diagnosis: string
  /** HTML. */
  treatment: string
  event: { unread: boolean }
  signedAt?: string
  signedBy?: string
  user?: { id: number; avatarUrl: string; displayName: string; firstName: string; lastName: string }
  license?: {
    region?: { name: string } | null
    licenseNumber?: string | null
    clinic?: { name: string } | null
  } | null
  animalId?: number
  appointmentId?: number
  createdBy?: number
  status?: boolean
  notified?: string
  recommendation?: string
  prescription?: string
}
