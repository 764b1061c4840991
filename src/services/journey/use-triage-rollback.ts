import { useStore } from 'react-redux'
import { navigate, resetToHome } from '~/packages/navigation'
import { getService, type TriageState } from '../triage-slice'

/** The ways out of a journey that can't begin or go on. */
export interface TriageRollback {
  handleStartRollback: () => void
  handleSubmitRollback: () => void | Promise<void>
  handleNetworkErrorRollback: () => void
  isUpdateAppointmentLoading: boolean
}

export const handleNetworkErrorRollback = () => {
  resetToHome()
  navigate('NetworkErrorDialog')
}

/** Goes on with the questions that every booking can ask. */
export const useTriageRollback = (): TriageRollback => {
  const store = useStore<{ triage: TriageState }>()
  const askTheOldWay = () =>
    navigate(getService(store.getState()).key === 'prescription_drugs' ? 'WeightInformation' : 'CaseInformation')

  return {
    handleStartRollback: askTheOldWay,
    handleSubmitRollback: askTheOldWay,
    handleNetworkErrorRollback,
    isUpdateAppointmentLoading: false,
  }
}
