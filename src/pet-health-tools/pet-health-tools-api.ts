import type { HealthToolRecord } from '~/packages/constants'
import { quilmarApi, readRecord } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'

const { supportedHealthTools } = featureConfigurations.healthTools

/** The answer has a member for each tool. */
const readTools = (answer: unknown) =>
  Object.values(readRecord<Record<string, HealthToolRecord>>({ data: answer })).filter(({ tool }) =>
    supportedHealthTools.includes(tool),
  )

export const petHealthToolsApi = quilmarApi
  .enhanceEndpoints({ addTagTypes: ['HealthTools', 'PendingHealthAssessments'] })
  .injectEndpoints({
    endpoints: build => ({
      getAnimalAllHealthTools: build.query<HealthToolRecord[], { animalId: number }>({
        query: ({ animalId }) => ({ url: `api/v2/animal-health/${animalId}/tools`, method: 'GET' }),
        transformResponse: readTools,
        providesTags: ['HealthTools'],
      }),
    }),
  })

export const { useGetAnimalAllHealthToolsQuery } = petHealthToolsApi
