interface ParkedService {
  id: number
  key: string
}

let parked: ParkedService | undefined

/** Keeps the service that the owner chose while the insurance of the pet is still being checked. */
export const VALIDATION_CONTROLLER = {
  selectedService: {
    get: () => parked,
    set: (service: ParkedService) => void (parked = service),
    reset: () => void (parked = undefined),
  },
}
