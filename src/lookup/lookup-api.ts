import { animalsApi, quilmarApi } from '~/packages/service-access'

/** One insured animal, as its insurer knows it. */
export interface InsuredAnimalPolicy {
  id: number
  uid: string
  name: string
  type: string
  breed: string
  birthDate: string
  /** "m" or "f"; anything else is not given. */
  gender: string
  neutered: boolean | null
  policyNumber: string
}

interface PartnerValidationResult {
  approved: boolean
  /** The owner must say which of these, even if there are none, is the pet's. */
  policies?: InsuredAnimalPolicy[]
  /** The insurer that they are from. */
  partnerId?: number
  /** Why it is not approved. */
  message?: string
}

const lookupApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    validateAnimalInsurance: build.mutation<PartnerValidationResult, { animalId: number }>({
      query: ({ animalId }) => ({ url: 'api/v2/partners/validate', method: 'POST', body: { animal_id: animalId } }),
      // Whoever books hears of an insurer that doesn't answer in a dialog with ways on. The general one would cover it.
      transformErrorResponse: ({ status, data }) => ({ status: Number(status) >= 500 ? 'NO_ANSWER' : status, data }),
    }),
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

export const { useRemoveInsuranceMutation, useValidateAnimalInsuranceMutation } = lookupApi
