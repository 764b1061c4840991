/*
 * Loads a pet and then the questions of a tool, and boils both requests down to one loading flag
 * and one failure flag. The failure also goes to monitoring, with the pet's id and the tool.
 */
import { useEffect, useState } from 'react'
import type { HealthToolKey } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { useCheckDeeplinkAuth } from '~/packages/navigation'
import { useGetAnimalQuery } from '~/packages/service-access'
import { useGetAnimalHealthToolQuery } from '../pet-health-tools-api'
import type { HealthToolQuestion } from '../questionnaire-types'

interface Asked {
  animalId: number
  tool: HealthToolKey
}

interface Request {
  data?: unknown
  isError: boolean
  error?: unknown
  startedTimeStamp?: number
}

/**
 * One shared array, so the questions keep their identity between renders while there are none.
 */
const none: HealthToolQuestion[] = []

/** The pet and what the tool asks about it. Without either of them there is nothing to go on with. */
export const useToolData = ({ animalId, tool }: Asked) => {
  const { isLoading: isCheckingAuth } = useCheckDeeplinkAuth()
  const pet = useGetAnimalQuery(animalId)
  // Held back until the pet's kind is known.
  const definition = useGetAnimalHealthToolQuery({ animalId, tool }, { skip: !pet.data?.animalType.key })
  const questions = definition.data?.questions ?? none

  const isInitialLoading = isCheckingAuth || pet.isLoading || definition.isLoading
  // Set once, on the first render. With 2000 here, a failed request started at 1000 is ignored and
  // one started at 2500 counts. A request without a start time counts as 0 and is ignored too.
  const [openedAt] = useState(Date.now)
  // The failure of an earlier visit is still known, while this one asks again.
  const failureOf = ({ data, isError, error, startedTimeStamp = 0 }: Request) =>
    !data && isError && startedTimeStamp >= openedAt ? error : undefined
  const isHealthToolError = failureOf(definition)
  // Looks at the definition first, because the questions are also empty while they are loading.
  const isEmpty = !!definition.data && questions.length === 0
  const petError = failureOf(pet)
  const error = petError || isHealthToolError
  const failure = petError
    ? 'QuestionnaireHealthToolScreen: Failed to fetch animal'
    : isHealthToolError
      ? 'QuestionnaireHealthToolScreen: Failed to fetch health tool'
      : isEmpty && 'QuestionnaireHealthToolScreen: Health tool without questions'

  useEffect(() => {
    // The message is a plain string, so a render with the same failure doesn't report it again.
    if (failure) Sentry.captureException(failure, { extra: { animalId, error, tool } })
  }, [failure, animalId, error, tool])

  return { animal: pet.data, questions, isInitialLoading, isHealthToolError, hasFailed: !!failure }
}
