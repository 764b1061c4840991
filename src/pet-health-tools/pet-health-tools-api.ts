/*
 * Reads and changes the health tools of a single pet through endpoints added to the shared API.
 * The queries are tagged, and each mutation invalidates those tags unless the service refused it,
 * so lists, definitions and weight history are fetched again after a change. Answers to a
 * questionnaire are first turned into slugs. A weighing that may already have arrived is looked up
 * in the history before it is sent again.
 */
import type { AnimalTypeKey, HealthToolKey, HealthToolRecord } from '~/packages/constants'
import { changesPets, isRefused, quilmarApi, readList, readRecord } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import type { AnsweredQuestion, HealthToolDefinition, ToolEvaluation } from './questionnaire-types'
import { readWeightHistory, type WeightHistory, type WeightHistoryResult } from './read-weight-history'

const { supportedHealthTools } = featureConfigurations.healthTools

interface OfAnimal {
  animalId: number
}

interface OfKind extends OfAnimal {
  /** Never sent: a pet whose kind was corrected has other tools. */
  animalType?: AnimalTypeKey
}

interface OfTool extends OfAnimal {
  tool: HealthToolKey
}

interface Weighing extends OfAnimal {
  /** In whole grams. */
  newWeight: number
  /** The day on which it was sent without an answer: it may have arrived, and is looked for before it is sent again. */
  unansweredSince?: string
}

/**
 * Takes only the id out of its argument, so callers can pass a whole query argument without the
 * rest reaching the address. Pet 7 gives /api/v2/animal-health/7/tools.
 */
const pathOf = ({ animalId }: OfAnimal) => `/api/v2/animal-health/${animalId}/tools`

/** These answers stand for themselves: nothing wraps them. */
const readBare = <Answer extends object>(answer: unknown) => readRecord<Answer>({ data: answer })

/** The answer has a member for each tool. */
const readTools = (answer: unknown) =>
  Object.values(readBare<Record<string, HealthToolRecord>>(answer)).filter(({ tool }) =>
    supportedHealthTools.includes(tool),
  )

const readHistory = (answer: unknown) => readWeightHistory(readList<WeightHistoryResult>({ data: answer }))

/**
 * A single choice gives one slug, or undefined when nothing was chosen. A multiple choice gives a
 * list in the order of the answers, empty if there are none. An information screen has nothing to
 * choose and gives a fixed word, and other types give undefined.
 */
const answerOf = ({ question, answers }: AnsweredQuestion) => {
  if (question.type === 'single_choice') return answers[0]?.slug
  if (question.type === 'multiple_choice') return answers.map(({ slug }) => slug)
  return question.type === 'information_screen' ? 'information_screen_seen' : undefined
}

/**
 * Keeps the order of the questions and makes one entry for each: "ribs" answered with "seen"
 * becomes { question: 'ribs', answer: 'seen' }.
 */
export const convertAnsweredQuestionToApi = (answeredQuestions: AnsweredQuestion[]) =>
  answeredQuestions.map(answered => ({ question: answered.question.slug, answer: answerOf(answered) }))

/** Without an answer the service may have done it, and what was known is old. */
const unlessRefused =
  <Tag extends string>(...tags: Tag[]) =>
  (_answer: unknown, error: unknown) =>
    isRefused(error) ? [] : tags

export const petHealthToolsApi = quilmarApi
  .enhanceEndpoints({ addTagTypes: ['PendingHealthAssessments'] })
  .injectEndpoints({
    endpoints: build => ({
      getAnimalAllHealthTools: build.query<HealthToolRecord[], OfKind>({
        // The kind is part of the argument and so of the cache key, though pathOf leaves it out. A
        // corrected kind therefore leads to a new request.
        query: pet => ({ url: pathOf(pet), method: 'GET' }),
        transformResponse: readTools,
        providesTags: ['HealthTools'],
      }),
      getAnimalHealthTool: build.query<HealthToolDefinition, OfTool>({
        query: ({ tool, ...pet }) => ({ url: `${pathOf(pet)}/${tool}`, method: 'GET' }),
        transformResponse: readBare<HealthToolDefinition>,
        providesTags: ['HealthTools'],
      }),
      getAnimalWeightTrackerResultsHistory: build.query<WeightHistory, OfAnimal>({
        query: pet => ({ url: `${pathOf(pet)}/weight_tracker/results`, method: 'GET' }),
        transformResponse: readHistory,
        providesTags: ['HealthTools'],
      }),
      evaluateQuestionnaireHealthTool: build.mutation<
        ToolEvaluation,
        OfTool & { answeredQuestions: AnsweredQuestion[] }
      >({
        query: ({ tool, answeredQuestions, ...pet }) => ({
          url: `${pathOf(pet)}/${tool}`,
          method: 'POST',
          body: { answers: convertAnsweredQuestionToApi(answeredQuestions) },
        }),
        transformResponse: readBare<ToolEvaluation>,
        invalidatesTags: unlessRefused('HealthTools', 'PendingHealthAssessments'),
      }),
      updateAnimalTrackedWeight: build.mutation<unknown, Weighing>({
        // Written as a queryFn because it may take two requests: a look at the history, then the
        // weighing itself.
        queryFn: async ({ newWeight, unansweredSince, ...pet }, _api, _options, ask) => {
          const url = `${pathOf(pet)}/weight_tracker`
          if (unansweredSince) {
            const history = await ask({ url: `${url}/results`, method: 'GET' })
            // A failed lookup ends the mutation with its error and sends nothing, as it is still
            // unknown whether the weighing arrived.
            if (history.error) return history
            const { weightTrackingData } = readHistory(history.data)
            const last = weightTrackingData.at(-1) // an earlier one is no longer what the pet weighs
            // Both conditions must hold for the weighing to count as arrived. If 4200 is
            // unanswered and the last entry is 4200 from that day or later, the mutation succeeds
            // without sending. The same weight from an earlier day, another weight or an empty
            // history leads to a new POST.
            if (last?.value === newWeight && last.date >= unansweredSince) return { data: null }
          }
          // The service takes a weighing as the answer to a question, so the grams go out as text:
          // 4200 becomes "4200".
          return ask({
            url,
            method: 'POST',
            body: { answers: [{ question: 'animal_health.weight_tracker.weight.title', answer: String(newWeight) }] },
          })
        },
        invalidatesTags: unlessRefused('HealthTools', 'PendingHealthAssessments'),
        ...changesPets, // the weight is one of their details
      }),
      updateAnimalHealthToolReminder: build.mutation<unknown, OfTool & { expiryInterval: number | null }>({
        query: ({ tool, expiryInterval, ...pet }) => ({
          url: `${pathOf(pet)}/${tool}/interval`,
          method: 'PUT',
          body: { expiryInterval },
        }),
        invalidatesTags: unlessRefused('HealthTools'),
      }),
    }),
  })

export const {
  useEvaluateQuestionnaireHealthToolMutation,
  useGetAnimalAllHealthToolsQuery,
  useGetAnimalHealthToolQuery,
  useGetAnimalWeightTrackerResultsHistoryQuery,
  useUpdateAnimalHealthToolReminderMutation,
  useUpdateAnimalTrackedWeightMutation,
} = petHealthToolsApi
