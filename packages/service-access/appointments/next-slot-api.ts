import { formatToStringHour } from '~/packages/localisation'
import { quilmarApi } from '../api/quilmar-api'

interface NextSlotAnswer {
  next: { dateTime?: string; veterinary?: { display_name?: string } } | null
}

/** The next free time with a vet; both are missing when there is none. */
interface NextAvailableSlotInfo {
  vetName?: string
  /** The hour, as the device writes it. */
  time?: string
}

interface SlotFilter {
  countryId: number
  serviceId?: number
  veterinarianId?: number
}

const nextSlotApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getNextAvailableSlot: build.query<NextAvailableSlotInfo, SlotFilter>({
      query: params => ({ url: 'api/v2/slots/next', method: 'GET', params }),
      transformResponse: ({ next }: NextSlotAnswer) => ({
        vetName: next?.veterinary?.display_name,
        time: next?.dateTime ? formatToStringHour(next.dateTime) : undefined,
      }),
    }),
  }),
})

export const { useLazyGetNextAvailableSlotQuery } = nextSlotApi
