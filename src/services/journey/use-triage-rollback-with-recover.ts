import { useStore } from 'react-redux'
import { navigate, useGlobalDialog, useIsOpen } from '~/packages/navigation'
import { useGetSingleServiceQuery, useLazyGetSingleServiceQuery } from '../services-api'
import { useUpdateAppointmentServiceIdMutation } from '../triage-api'
import { getAppointment, setService, type TriageState } from '../triage-slice'
import { handleNetworkErrorRollback, type TriageRollback } from './use-triage-rollback'

/** The vet who can help with everything. */
const GENERAL_SERVICE_ID = 1

/** For editions whose owners don't choose a service: one without a journey asks for the area of concern, a broken one leads to a vet. */
export const useTriageRollbackWithRecover = (): TriageRollback => {
  const store = useStore<{ triage: TriageState }>()
  const isOpen = useIsOpen()
  const { showRequestFailure } = useGlobalDialog()
  useGetSingleServiceQuery(GENERAL_SERVICE_ID) // fetched before it is needed
  const [getSingleService] = useLazyGetSingleServiceQuery()
  const [updateServiceId, { isLoading }] = useUpdateAppointmentServiceIdMutation()

  const handleSubmitRollback = async () => {
    try {
      const service = await getSingleService(GENERAL_SERVICE_ID, true).unwrap()
      const { id: appointmentId } = getAppointment(store.getState())
      await updateServiceId({ appointmentId, serviceId: service.id }).unwrap()
      if (!isOpen()) return
      store.dispatch(setService(service))
      navigate('CaseInformation', { redirectToSelectSlot: true })
    } catch (error) {
      showRequestFailure(error)
    }
  }

  return {
    handleStartRollback: () => navigate('FallbackSelectConcernAreaScreen'),
    handleSubmitRollback,
    handleNetworkErrorRollback,
    isUpdateAppointmentLoading: isLoading,
  }
}
