import { useStore } from 'react-redux'
import { navigate } from '~/packages/navigation'
import { getService } from '~/src/services'

export const useNavigateFollowUpBooking = () => {
  const store = useStore<Parameters<typeof getService>[0]>()
  return {
    /** Medicine is dosed by weight; for all else the vet reads what is wrong. */
    navigateFollowUpBooking: () =>
      navigate(getService(store.getState()).key === 'prescription_drugs' ? 'WeightInformation' : 'CaseInformation'),
    navigateToSameVetFollowUpBooking: () => navigate('FollowUpBookingDialog'),
  }
}
