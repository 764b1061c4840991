/*
 * Fetches when the tools of the owner's pets were last used and when that expires, reduced to the
 * tools this app's configuration supports. The cached answer carries a tag that the mutations of
 * the pet health tools API invalidate, so it is fetched again after an evaluation or a weighing.
 */
import type { HealthToolKey, HealthToolRecord } from '~/packages/constants'
import { quilmarApi, readList } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'

type DueTimes = Pick<HealthToolRecord, 'lastPerformedAt' | 'expiresAt'>

/** When the health tools of a pet were used, and until when that holds. */
export interface PendingHealthAssessment {
  animalId: number
  tools: Partial<Record<HealthToolKey, DueTimes>>
}

/**
 * The cast widens the list to strings, since the names from Object.entries are plain strings.
 */
const isSupported = ([tool]: [string, DueTimes]) =>
  (featureConfigurations.healthTools.supportedHealthTools as string[]).includes(tool)

/**
 * A pet without tools gets an empty object and stays in the list.
 */
const keepSupported = (assessment: Partial<PendingHealthAssessment> & { animalId: number }) => ({
  ...assessment,
  tools: Object.fromEntries(Object.entries(assessment.tools ?? {}).filter(isSupported)),
})

export const pendingHealthAssessmentsApi = quilmarApi
  .enhanceEndpoints({ addTagTypes: ['PendingHealthAssessments'] })
  .injectEndpoints({
    overrideExisting: true,
    endpoints: build => ({
      getPendingHealthAssessments: build.query<PendingHealthAssessment[], void>({
        query: () => ({ url: '/api/v2/animal-health/tools', method: 'GET' }),
        transformResponse: (answer: unknown) => readList<PendingHealthAssessment>({ data: answer }).map(keepSupported),
        providesTags: ['PendingHealthAssessments'],
      }),
    }),
  })

export const { useGetPendingHealthAssessmentsQuery } = pendingHealthAssessmentsApi
