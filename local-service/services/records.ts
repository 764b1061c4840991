/** The ids that the application knows by heart; `price` is without tax, in the market's own money. */
export const services = [
  { id: 1, key: 'veterinary', channel: 'video', isQueueable: false, order: 1, price: 24 },
  { id: 2, key: 'prescription_drugs', channel: 'video', isQueueable: false, order: 2, price: 16 },
  { id: 3, key: 'behavior_counseling', channel: 'video', isQueueable: false, order: 2, price: 32.5 },
  { id: 4, key: 'nutritional_counseling', channel: 'video', isQueueable: false, order: 3, price: 20 },
  { id: 5, key: 'veterinary_technician', channel: 'video', isQueueable: true, order: 2, price: 0 },
  { id: 6, key: 'form_based_tick_prescription', channel: 'form', isQueueable: true, order: 3, price: 12 },
] as const

export type Service = (typeof services)[number]
export type ServiceKey = Service['key']

export const findService = (serviceId: number): Service | undefined => services.find(({ id }) => id === serviceId)

const everywhere: ServiceKey[] = ['veterinary']
const nordic: ServiceKey[] = ['veterinary', 'behavior_counseling', 'nutritional_counseling']

const byCountry: Record<number, ServiceKey[] | undefined> = {
  124: ['veterinary', 'veterinary_technician'],
  208: nordic,
  246: nordic,
  578: nordic,
  752: [...nordic, 'prescription_drugs', 'form_based_tick_prescription'],
  826: [
    'veterinary',
    'veterinary_technician',
    'behavior_counseling',
    'prescription_drugs',
    'form_based_tick_prescription',
  ],
}

const onlyForDogsAndCats: ServiceKey[] = [
  'behavior_counseling',
  'nutritional_counseling',
  'prescription_drugs',
  'form_based_tick_prescription',
]

/** What can be booked in a market for a kind of pet, the most important first. */
export const servicesFor = (countryId: number, isDogOrCat: boolean) => {
  const offered = byCountry[countryId] ?? everywhere
  return services
    .filter(({ key }) => offered.includes(key) && (isDogOrCat || !onlyForDogsAndCats.includes(key)))
    .toSorted((one, other) => one.order - other.order)
}
