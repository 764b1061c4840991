/*
 * Recognises the paths that need more than the table offers and builds their navigation states.
 * Each test and its builder read the normalised path with the same pattern, so a builder should
 * run only after its test has passed: on any other path the id becomes `NaN`.
 */
import { QuestionnaireHealthTools } from '~/packages/constants'

/** The path without its leading slashes. */
export const normalizeDeeplinkPath = (path?: string) => path?.replace(/^\/+/, '') ?? ''

/**
 * The lookahead wants `/`, `?` or the end after the digits. In `42x` neither `42` nor the shorter
 * `4` meets that, so nothing matches, while `42?a=1` gives 42.
 */
const SELECTED_ANIMAL = /^home\/selectedanimal\/(\d+)(?![^/?])/
const HEALTH_TOOL = /^animals\/(\d+)\/health-tools\/([a-z_]+)$/

const healthToolOf = (path: string) => {
  const [, animalId, tool] = HEALTH_TOOL.exec(normalizeDeeplinkPath(path)) ?? []
  return { animalId: Number(animalId), tool: tool ?? '' }
}

export const isHomeSelectNewAnimalPath = (path: string) => SELECTED_ANIMAL.test(normalizeDeeplinkPath(path))

export const isHealthToolPath = (path: string) =>
  (QuestionnaireHealthTools as readonly string[]).includes(healthToolOf(path).tool)

export const isWeightTrackerPath = (path: string) => healthToolOf(path).tool === 'weight_tracker'

export const getHomeSelectNewAnimalStateFromPath = (path: string) => {
  const initialSelectedPetId = Number(SELECTED_ANIMAL.exec(normalizeDeeplinkPath(path))?.[1])
  return {
    routes: [{ name: 'TabNavigator', state: { routes: [{ name: 'Home', params: { initialSelectedPetId } }] } }],
  }
}

export const getHealthToolStateFromPath = (path: string) => ({
  routes: [{ name: 'QuestionnaireHealthToolScreen', params: healthToolOf(path) }],
})

export const getWeightTrackerStateFromPath = (path: string) => ({
  routes: [
    {
      name: 'HealthToolWeightTrackerScreen',
      params: { animalId: healthToolOf(path).animalId, isOnboarding: false, editMode: true },
    },
  ],
})
