/*
 * Lists the edition's feature settings as flat rows beside the overrides in storage. The rows are
 * built and sorted once, when the module loads; the hook only filters them by the search text. It
 * also wraps the three storage changes so that the list animates with them.
 */
import { useMemo } from 'react'
import { LayoutAnimation } from 'react-native'
import { useMMKVOverrideFeatureConfigValues } from '~/packages/storage'
import { featureConfigurations } from '~/packages/theme'
import { useReducedMotion } from '~/packages/ui-kit/atoms'
import { getFeatureConfigOptions } from './feature-config-options'
import { filterConfigBySearch, flattenConfig, getValueType } from './flatten-config'

const rows = Object.entries(flattenConfig(featureConfigurations))
  .map(([key, value]) => ({ key, value, type: getValueType(value), options: getFeatureConfigOptions(key) }))
  .toSorted((one, other) => one.key.localeCompare(other.key))

/** The edition's switches and variants, and what a developer has put in their place. */
export const useFeatureConfig = (search: string) => {
  const { overrideValuesObject, setOverrideValue, deleteOverrideValue, deleteAllOverrideValues } =
    useMMKVOverrideFeatureConfigValues()
  const isStill = useReducedMotion()

  const changes = useMemo(() => {
    /** The rows glide to their new places. */
    const gliding =
      <Values extends unknown[]>(change: (...values: Values) => void) =>
      (...values: Values) => {
        // configureNext applies to the next layout pass, so it has to run before the change that
        // causes one. With reduced motion it is skipped and the rows jump.
        if (!isStill) LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
        change(...values)
      }
    return {
      override: gliding(setOverrideValue),
      reset: gliding(deleteOverrideValue),
      resetAll: gliding(deleteAllOverrideValues),
    }
  }, [isStill, setOverrideValue, deleteOverrideValue, deleteAllOverrideValues])

  // An override does not alter its row: rows keep the edition's own value, and the caller looks
  // the replacement up in overrides.
  return {
    rows: useMemo(() => filterConfigBySearch(rows, search), [search]),
    overrides: overrideValuesObject,
    ...changes,
  }
}
