/** One time of one vet that can be booked. */
export interface Slot {
  /** A whole number. */
  id: string
  /** ISO 8601, in UTC. */
  dateTime: string
  veterinarian: {
    id: number
    displayName: string
    firstName: string
    lastName: string
    avatarUrl: string
    languages: { language_code: string; name: string }[]
  }
  /** In minutes. */
  duration: number
  service: { id: number; name: string; key: string; price: number; proactive_title: string }
  slotSpecification: { id: number; duration: number }
  timeZoneAbbreviation: string
}

/** A time that the service holds for the owner. */
export interface ReservedSlot extends Slot {
  /** As the reservation tells it. */
  length: number
}

/** By the day on this device, "2026-03-09". A day without times is missing. */
export type SlotsByDay = Record<string, Slot[] | undefined>

/** Which price is asked for. */
export interface SlotPriceParams {
  slot: number
  datetime: string
  service: number
  country?: number
  animal: number
  insurance?: number
  animalType: number
  veterinarian: number
  promoCodeIdentifier?: string
}
