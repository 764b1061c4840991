import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { appointmentsApi, DEFAULT_APPOINTMENTS_PER_PAGE } from '~/packages/service-access'

type ListState = Parameters<ReturnType<typeof appointmentsApi.endpoints.getAppointments.select>>[0]

interface Store {
  dispatch: ThunkDispatch<unknown, unknown, UnknownAction>
  getState: () => unknown
}

/** Loads the owner's appointments anew: as many as were known, and the one that has just come. */
export const refreshAppointments = ({ dispatch, getState }: Store) => {
  const { getAppointments } = appointmentsApi.endpoints
  const known = getAppointments.select({ perPage: 0 })(getState() as ListState).data?.ids.length
  const perPage = (known || DEFAULT_APPOINTMENTS_PER_PAGE) + 1
  return dispatch(getAppointments.initiate({ perPage }, { forceRefetch: true, subscribe: false }))
}
