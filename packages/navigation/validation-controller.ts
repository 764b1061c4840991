/** Keeps the service that the owner chose while the insurance of the pet is still being checked. */
const createController = <Value>() => {
  let selected: Value | undefined
  return {
    get: () => selected,
    set: (value: Value) => void (selected = value),
    reset: () => void (selected = undefined),
  }
}

export const VALIDATION_CONTROLLER = {
  selectedService: createController<{ id: number; key: string }>(),
}
