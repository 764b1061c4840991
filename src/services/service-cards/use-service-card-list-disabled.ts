import { useTranslation } from '~/packages/localisation'
import { useCountry } from '~/packages/service-access'

const ORDERS = {
  veterinary: { id: 1, order: 1 },
  veterinary_technician: { id: 5, order: 2 },
  prescription_drugs: { id: 2, order: 2 },
  behavior_counseling: { id: 3, order: 2 },
  nutritional_counseling: { id: 4, order: 3 },
} as const

type ShownKey = keyof typeof ORDERS

const nordic: ShownKey[] = ['veterinary', 'behavior_counseling', 'nutritional_counseling']

/** By the market's own code. */
const shownKeys: Record<string, ShownKey[] | undefined> = {
  no: nordic,
  fi: nordic,
  dk: nordic,
  uk: ['veterinary', 'behavior_counseling'],
  sv: ['veterinary', 'prescription_drugs', 'behavior_counseling', 'nutritional_counseling'],
  ca: ['veterinary', 'veterinary_technician'],
}

/** What an owner without pets sees of a market's services: the service lists them only for a pet. */
export const useServiceCardListDisabled = () => {
  const { t } = useTranslation()
  const { selectedCountry } = useCountry()
  const keys = shownKeys[selectedCountry?.localization ?? ''] ?? ['veterinary']
  return keys.map(key => ({ ...ORDERS[key], key, name: t(`features.services.disabled.${key}`) }))
}
