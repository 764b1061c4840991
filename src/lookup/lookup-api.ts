import { animalsApi, quilmarApi } from '~/packages/service-access'

const lookupApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    removeInsurance: build.mutation<unknown, { animalId: number; partnerId?: number }>({
      query: ({ animalId, partnerId }) => ({
        url: 'api/v2/partners/remove-insurance',
        method: 'POST',
        body: partnerId ? { animalId, partnerId } : { animalId },
      }),
      // The pets have a cache of their own.
      onQueryStarted: ({ animalId }, { dispatch, queryFulfilled }) =>
        queryFulfilled.then(
          () => void dispatch(animalsApi.util.invalidateTags([{ type: 'Animals', id: animalId }])),
          () => {},
        ),
    }),
  }),
})

export const { useRemoveInsuranceMutation } = lookupApi
