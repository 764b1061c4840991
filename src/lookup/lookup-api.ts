import { quilmarApi } from '~/packages/service-access'

/** What the service knows of the insurers. Whoever changes a pet's insurance loads the pet again. */
const lookupApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    removeInsurance: build.mutation<unknown, { animalId: number; partnerId?: number }>({
      query: ({ animalId, partnerId }) => ({
        url: 'api/v2/partners/remove-insurance',
        method: 'POST',
        body: partnerId ? { animalId, partnerId } : { animalId },
      }),
    }),
  }),
})

export const { useRemoveInsuranceMutation } = lookupApi
