import { useRoute } from '@react-navigation/native'
import { lazyScreen, type ScreenRoute } from '~/packages/navigation'
import { useEndValidation } from '../use-end-validation'

const SelectInsurance = lazyScreen(async () => (await import('./select-insurance')).SelectInsurance)

/** The insurers of the market. Who goes back before the list is there has given up the booking too. */
export const SelectInsuranceScreen = () => {
  const { source } = useRoute<ScreenRoute<'SelectInsurance'>>().params
  useEndValidation(source === 'insurance-validation')
  return <SelectInsurance />
}
