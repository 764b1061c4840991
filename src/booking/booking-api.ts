import { quilmarApi } from '~/packages/service-access'
import { getAppointment, setAppointment } from '~/src/services'
import { getUpdateAppointmentUrl } from './booking-urls'

interface AppointmentUpdate {
  appointmentId: number
  description?: string
  weightInGrams?: number
  /** 0 stands for none. */
  serviceId?: number
}

export const bookingApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    updateAppointment: build.mutation<unknown, AppointmentUpdate>({
      query: ({ appointmentId, serviceId, ...body }) => ({
        url: getUpdateAppointmentUrl(appointmentId),
        method: 'PUT',
        body: { ...body, ...(serviceId && { serviceId }) },
      }),
      // A screen that is opened again shows what the owner typed, also when the service could not be reached.
      onQueryStarted: ({ appointmentId, serviceId: _serviceId, ...typed }, api) => {
        const state = api.getState() as unknown as Parameters<typeof getAppointment>[0]
        if (getAppointment(state).id === appointmentId) api.dispatch(setAppointment({ id: appointmentId, ...typed }))
      },
    }),
  }),
})

export const { useUpdateAppointmentMutation } = bookingApi
