import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { changesPets } from '../animals/changes-pets'
import { hasErrorProperty } from '../api/request-failures'
import { AppointmentEvents, DEFAULT_APPOINTMENTS_PER_PAGE } from './appointment-constants'
import { appointmentListApi } from './appointment-list-api'
import { appointmentsAdapter, selectAll } from './appointments-adapter'
import { isAlreadyCancelledError } from './cancel-failures'

/** A request that changes an appointment, while it runs. */
interface RunningRequest {
  // eslint-disable-next-line @typescript-eslint/no-explicit-any -- the store hands its own state and extras through
  dispatch: ThunkDispatch<any, any, UnknownAction>
  getState: () => unknown
  queryFulfilled: Promise<unknown>
}

const { getAppointments } = appointmentListApi.endpoints
const anyPage = { perPage: DEFAULT_APPOINTMENTS_PER_PAGE } // all pages stand in one entry

const cachedList = ({ getState }: RunningRequest) =>
  getAppointments.select(anyPage)(getState() as Parameters<ReturnType<typeof getAppointments.select>>[0]).data

const wasCancelledBefore = (failure: unknown) => hasErrorProperty(failure) && isAlreadyCancelledError(failure.error)

/** Takes an appointment out of the list once the service has cancelled it, and loads what moved up. */
export const onQueryPutAppointmentCancel = async (appointmentId: number, request: RunningRequest) => {
  const queryFulfilled = request.queryFulfilled.catch((failure: unknown) => {
    if (!wasCancelledBefore(failure)) throw failure
  })
  void changesPets.onQueryStarted(appointmentId, { ...request, queryFulfilled }) // they can be booked for again
  const list = cachedList(request)
  if (!list) return
  try {
    await queryFulfilled
  } catch {
    return
  }
  request.dispatch(
    appointmentListApi.util.updateQueryData('getAppointments', anyPage, cached => {
      appointmentsAdapter.removeOne(cached, appointmentId)
    }),
  )
  const perPage = list.ids.length || DEFAULT_APPOINTMENTS_PER_PAGE
  void request.dispatch(getAppointments.initiate({ perPage }, { forceRefetch: true, subscribe: false }))
}

/** Takes the mark off the appointment whose journal the owner has read. */
export const onQueryMarkJournalAsRead = async (journalId: number, request: RunningRequest) => {
  const list = cachedList(request)
  const appointment = list && selectAll(list).find(({ journal }) => journal?.id === journalId)
  if (!appointment) return
  try {
    await request.queryFulfilled
  } catch {
    return // the journal stays unread, here as at the service
  }
  const { id } = appointment
  request.dispatch(
    appointmentListApi.util.updateQueryData('getAppointments', anyPage, cached => {
      const events = cached.entities[id]?.events ?? []
      const changes = { events: events.filter(event => event !== AppointmentEvents.JOURNAL) }
      appointmentsAdapter.updateOne(cached, { id, changes })
    }),
  )
  request.dispatch(appointmentListApi.util.invalidateTags([{ type: 'Appointment', id }]))
}
