/*
 * Lists rows that open screens, in the order they are to appear, with dividers between the groups.
 * It calls no hooks and reads no state, so the content is the same on every call.
 */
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
} from './screen-items'

/**
 * One shared object marks every break, so it cannot tell one divider from another as a key.
 */
const divider = { type: 'divider' } as const

/** What the menu lists, in its order. */
export const useDeveloperMenuEntries = (): (DeveloperMenuItem | typeof divider)[] => [
  editUserToken,
  forceSwitchLanguage,
  divider,
  generateAnimals,
  divider,
  checkEnvConfig,
  checkFeatureConfig,
  checkRemoteConfig,
  divider,
  addBrazeContentCards,
  divider,
  checkEnableBiometricsScreen,
  divider,
  checkCharts,
  checkDesignTokens,
  checkDesignIcons,
]
