import { quilmarApi, readRecord, type Animal } from '~/packages/service-access'
import type { Service } from '~/src/services'
import type { VetAvailableTime } from './follow-up-booking-slice'

/** What the service proposes for a case: for whom, with which service, and when somebody is free. */
interface FollowUpPreparation {
  service: Service
  animal: Animal
  nextAvailableSlot?: VetAvailableTime | null
  /** With the vet who treated the case. */
  nextAvailableSlotForVet?: VetAvailableTime | null
}

const followUpBookingApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    prepareFollowUpBooking: build.query<FollowUpPreparation, number>({
      query: caseId => ({ url: `api/v2/animal-cases/${caseId}/prepare-follow-up`, method: 'GET' }),
      transformResponse: readRecord<FollowUpPreparation>,
    }),
  }),
})

export const { useLazyPrepareFollowUpBookingQuery } = followUpBookingApi
