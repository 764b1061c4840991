/*
 * Gathers the developer menu's items into one flat array, with dividers between the groups. Most
 * items are constants taken as they are, while four come out of hooks that run first. The array's
 * order is the menu's order, so moving a line here moves the entry.
 */
import { showCheckinFlow } from './checkin-item'
import type { DeveloperMenuItem } from './developer-menu-item'
import {
  addBrazeContentCards,
  checkCharts,
  checkDesignIcons,
  checkDesignTokens,
  checkEnableBiometricsScreen,
  checkEnvConfig,
  checkFeatureConfig,
  checkRemoteConfig,
  editUserToken,
  forceSwitchLanguage,
  generateAnimals,
  generateTestUsers,
} from './screen-items'
import { seedAvailabilityCA, seedAvailabilityEU, seedAvailabilitySE, seedAvailabilityUS } from './seed-availability'
import {
  clearDeveloperMenuMMKVValues,
  removeIsEnableBiometricsScreenShown,
  useInvalidateUserToken,
  useMMKVDevModeEnabled,
} from './stored-value-items'
import { useForceFetchTranslations } from './use-force-fetch-translations'
import { useHealthyPetFlow } from './use-healthy-pet-flow'

/**
 * The same object is used at each break, so dividers can't be told apart by identity. The const
 * assertion keeps the type as the literal 'divider' instead of string.
 */
const divider = { type: 'divider' } as const

/** What the menu lists, in its order. */
export const useMenuEntries = (): (DeveloperMenuItem | typeof divider)[] => {
  // These hooks must run on each render in the same order. To hide an item conditionally, leave it
  // out of the array, but don't skip its hook.
  const { invalidateUserTokenItem } = useInvalidateUserToken()
  const { forceFetchTranslations } = useForceFetchTranslations()
  const { useHealthyPetFlowMenuItem } = useHealthyPetFlow()
  const { devModeEnabledMenuItem } = useMMKVDevModeEnabled()

  return [
    editUserToken,
    invalidateUserTokenItem,
    forceSwitchLanguage,
    divider,
    seedAvailabilityCA,
    seedAvailabilityEU,
    seedAvailabilityUS,
    seedAvailabilitySE,
    divider,
    generateTestUsers,
    generateAnimals,
    divider,
    checkEnvConfig,
    checkFeatureConfig,
    checkRemoteConfig,
    divider,
    clearDeveloperMenuMMKVValues,
    divider,
    addBrazeContentCards,
    forceFetchTranslations,
    divider,
    showCheckinFlow,
    useHealthyPetFlowMenuItem,
    checkEnableBiometricsScreen,
    removeIsEnableBiometricsScreenShown,
    divider,
    checkCharts,
    checkDesignTokens,
    checkDesignIcons,
    divider,
    devModeEnabledMenuItem,
  ]
}
