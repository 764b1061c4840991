import type { AnimalTypeKey, Appointment, QueueStatus } from '~/packages/constants'
import type { featureConfigurations } from '~/packages/theme'

export interface AnimalType {
  id: number
  name: string
  key: AnimalTypeKey
}

export interface AnimalBreed {
  name: string
  /** "unknown" stands for an unknown breed. */
  slug: string
}

export interface PetParent {
  id: number
  name: string
}

/** How a pet is pictured. */
export type PetIllustrationVariant = (typeof featureConfigurations)['animals']['petSelectorVariant']

/** One pet, as the service sends it. */
export interface AnimalRecord {
  id: number
  name: string
  animalType: AnimalType
  /** The breed as one text. */
  race: string | null
  breeds: AnimalBreed[]
  color: string | null
  /** "YYYY-MM-DD". */
  birthdate: string | null
  /** Centimetres; asked for horses only. */
  height: string | null
  weightInGrams: number | null
  gender: { value: string; name: string }
  /** Some records carry the text "null" for a missing policy number. */
  insurance: { policyNumber: string | null; uuid: string }
  insuranceCompany: { id: number; name: string } | null
  partner: { hasActiveIntegration: boolean } | null
  familyVet: string | null
  photo?: string
  cases?: { id: number }[]
  appointments: Appointment[]
  upcomingAppointments: Appointment[]
  /** Null while the pet waits in no queue. */
  inQueue?: { id: number; queueStatus: QueueStatus } | null
  isAuthenticatedUserAnimalOwner: boolean
  shared?: { data: { isShared: boolean; isSharedBy: PetParent; isSharedWith: PetParent[] } }
}

export interface Animal extends AnimalRecord {
  /** The profile lacks what a consultation needs. */
  isIncomplete: boolean
  isSharedBy?: PetParent
  isSharedWith?: PetParent[]
}

export type UpdateAnimalParams = Partial<{
  name: string
  animalTypeId: number
  race: string
  color: string
  gender: string
  birthdate: string
  weightInGrams: number
  height: string | number
  familyVet: string
}>

export interface UpdateAnimalBody {
  /** The slugs of the chosen breeds. */
  breeds: string[]
}

/** Labels of the gender codes, by the id of the animal type or "all". */
export type AnimalGenderTypeId = `${number}` | 'all'
export type AnimalGenderResponse = Partial<Record<AnimalGenderTypeId, Record<string, string>>>
export type AnimalAllGenderResponse = AnimalGenderResponse

interface RecommendationCard {
  url?: string
  imageUrl?: string
  discount?: string
}

export interface AnimalProductRecommendations {
  cards: { food?: RecommendationCard; offer?: RecommendationCard; articles?: RecommendationCard }
}

export interface AnimalApiError {
  status: number
  data: { errorCode: string }
}
