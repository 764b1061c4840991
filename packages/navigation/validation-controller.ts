interface ParkedService {
  id: number
  key: string
}

let parked: ParkedService | undefined

/** Hands over the service that the owner had chosen before the pet's insurance was checked. The booking takes it. */
export const VALIDATION_CONTROLLER = {
  selectedService: {
    get: () => parked,
    set: (service: ParkedService) => void (parked = service),
    reset: () => void (parked = undefined),
  },
}
