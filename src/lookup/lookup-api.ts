/*
 * Adds the requests about insurers to the shared `quilmarApi` and exports the hooks that RTK Query
 * generates from them. Screens call the hooks, each endpoint's `query` turns the argument into a
 * URL, method and body, and two endpoints reshape what comes back before a caller sees it. The
 * endpoints are injected in three groups, all into the same api, so they share its cache. Every
 * mutation except `validateAnimalInsurance` spreads `changesInsurance` into its definition.
 */
import { changesInsurance, quilmarApi } from '~/packages/service-access'
import type {
  InsurancePartner,
  LookupAnswer,
  LookupData,
  PartnerValidationResult,
  PolicyCoverage,
  PolicyValidationData,
} from './lookup-records'

interface PartnerRequest {
  partnerId: number
  data?: LookupData
}

/**
 * Called with an action first and with the request later, so that `askPartner('lookup')` can serve
 * directly as a `query`. `{ partnerId: 9, data: { email } }` then becomes a POST to
 * `api/v2/partners/9/lookup` with `{ email }` as its body; without `data` an empty object is sent.
 */
const askPartner = (action: string) => (request: PartnerRequest) => ({
  url: `api/v2/partners/${request.partnerId}/${action}`,
  method: 'POST',
  body: request.data ?? {},
})

/** The "partners" are insurers. */
const lookupApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getPartners: build.query<InsurancePartner[], number>({
      query: countryId => ({ url: 'api/v2/partners', method: 'GET', params: { countryId, test: 1 } }),
      // Unwraps the list and drops just the insurers marked with an explicit `false`. One without
      // the flag stays, so a plain truthiness test here would hide it. The filtered list is what
      // gets cached, and `useGetPartnersState` sees the same.
      transformResponse: ({ partners }: { partners: InsurancePartner[] }) =>
        partners.filter(({ displayInQuilmar }) => displayInQuilmar !== false),
    }),
    checkLookup: build.mutation<LookupAnswer, PartnerRequest>({ query: askPartner('lookup'), ...changesInsurance }),
    validateAnimalInsurance: build.mutation<PartnerValidationResult, { animalId: number }>({
      // The body names the pet `animal_id` here, while the requests for adding and removing send
      // `animalId`.
      query: ({ animalId }) => ({ url: 'api/v2/partners/validate', method: 'POST', body: { animal_id: animalId } }),
      // Whoever books hears of an insurer that doesn't answer in a dialog with ways on. The general one would cover it.
      transformErrorResponse: failure =>
        Number(failure.status) >= 500 ? { ...failure, status: 'NO_ANSWER' } : failure,
    }),
    addInsurance: build.mutation<unknown, { animalId: number; partnerId: number; policyNumber?: string }>({
      // The argument itself is the body, so renaming one of its properties also renames the field
      // that is sent.
      query: body => ({ url: 'api/v2/partners/add-insurance', method: 'POST', body }),
      ...changesInsurance,
    }),
    removeInsurance: build.mutation<unknown, { animalId: number; partnerId?: number }>({
      // Without a `partnerId` the key is left out of the body altogether, and the request names
      // just the pet. The test is for truthiness, so 0 counts as not given.
      query: ({ animalId, partnerId }) => ({
        url: 'api/v2/partners/remove-insurance',
        method: 'POST',
        body: partnerId ? { animalId, partnerId } : { animalId },
      }),
      ...changesInsurance,
    }),
    getCoverage: build.query<PolicyCoverage, { partnerId: number; animalId: number }>({
      query: ({ partnerId, animalId }) => ({
        url: `api/v2/partners/${partnerId}/coverage/${animalId}`,
        method: 'GET',
      }),
    }),
    getValidationData: build.query<PolicyValidationData, { partnerId: number }>({
      query: ({ partnerId }) => ({ url: `api/v2/partners/${partnerId}/policy/validation`, method: 'GET' }),
    }),
  }),
})

export const {
  useAddInsuranceMutation,
  useCheckLookupMutation,
  useGetPartnersQuery,
  useGetValidationDataQuery,
  useLazyGetCoverageQuery,
  useRemoveInsuranceMutation,
  useValidateAnimalInsuranceMutation,
} = lookupApi

/** The insurers that the list has loaded; asks for nothing itself. */
export const useGetPartnersState = lookupApi.endpoints.getPartners.useQueryState

/**
 * A tag type has to be registered before an endpoint can name it, hence the enhanced api for this
 * group.
 */
const partnerLookupApi = quilmarApi.enhanceEndpoints({ addTagTypes: ['User'] }).injectEndpoints({
  endpoints: build => ({
    /** Brings the pets, and what the insurer knows of the owner. */
    partnerLookup: build.mutation<unknown, PartnerRequest>({
      query: askPartner('sync'),
      invalidatesTags: (_answer, error) => (error ? [] : ['User']),
      ...changesInsurance,
    }),
    bindLookupAnimal: build.mutation<unknown, { policyId: number; animalId: number }>({
      query: ({ policyId, animalId }) => ({
        url: `api/v2/partners/policy/${policyId}/bind`,
        method: 'POST',
        body: { animalId, updateAnimalData: true },
      }),
      ...changesInsurance,
    }),
  }),
})

export const { useBindLookupAnimalMutation, usePartnerLookupMutation } = partnerLookupApi

const resyncAnimalsApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    resyncAnimals: build.mutation<unknown, PartnerRequest>({ query: askPartner('re-sync'), ...changesInsurance }),
  }),
})

export const { useResyncAnimalsMutation } = resyncAnimalsApi
