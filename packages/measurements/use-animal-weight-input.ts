import { useEffect, useRef } from 'react'
import { useForm, useWatch, type ResolverResult } from 'react-hook-form'
import type { MeasurementSystem } from '~/packages/constants'
import {
  convertWeightFromGrams,
  convertWeightToGrams,
  getWeightPlaceholder,
  getWeightUnit,
  mayWeighThousands,
  useTranslation,
} from '~/packages/localisation'
import { asyncStore } from '~/packages/storage'
import { featureConfigurations } from '~/packages/theme'
import type { Animal } from '~/packages/service-access'
import { toPlainNumber } from './typed-number'
import { PERSISTED_SELECTED_MEASUREMENT_UNIT, useWeightMeasurementUnit } from './use-weight-measurement-unit'
import { findWeightError } from './weight-error'

const FIELD_NAME = 'weight' as const

interface WeightForm {
  [FIELD_NAME]: string
}

interface Props {
  animal: Pick<Animal, 'animalType' | 'weightInGrams'>
  useEmptyInitialWeight?: boolean
}

/**
 * The form of one field in which an owner types a pet's weight; it gives whole grams. `WeightInput` takes what it needs
 * of the answer.
 */
export const useAnimalWeightInput = ({ animal, useEmptyInitialWeight = false }: Props) => {
  const { t } = useTranslation()
  const { measurementSystem, setMeasurementSystem } = useWeightMeasurementUnit()
  const measured = { animalTypeKey: animal.animalType.key, measurementSystem }
  const localizedWeight =
    convertWeightFromGrams(measurementSystem, measured.animalTypeKey, animal.weightInGrams) ?? undefined

  const read = (typed: string) => {
    const entry = toPlainNumber(typed, mayWeighThousands(measured))
    const grams = entry ? convertWeightToGrams({ ...measured, localizedWeight: entry }) : undefined
    return { grams, errorKey: findWeightError(entry, grams) }
  }

  const check = (form: WeightForm): ResolverResult<WeightForm> => {
    const { errorKey } = read(form[FIELD_NAME])
    if (form[FIELD_NAME] && !errorKey) return { values: form, errors: {} }
    return { values: {}, errors: { [FIELD_NAME]: { type: 'value', message: errorKey && t(errorKey) } } }
  }

  const { control, handleSubmit, setValue, setError, clearErrors } = useForm<WeightForm>({
    mode: 'onChange',
    defaultValues: { [FIELD_NAME]: useEmptyInitialWeight ? '' : (localizedWeight ?? '') },
    resolver: check,
  })
  const typed = useWatch({ control, name: FIELD_NAME })
  const { grams, errorKey } = read(typed)

  // Another unit shows the stored weight in that unit: what was typed meant something else. A screen that was only
  // hidden for a while keeps what was typed.
  const filledIn = useRef<MeasurementSystem>(undefined)
  useEffect(() => {
    if (!featureConfigurations.animals.selectableWeightMeasurementUnit || filledIn.current === measurementSystem) return
    filledIn.current = measurementSystem
    setValue(FIELD_NAME, localizedWeight ?? '')
    clearErrors(FIELD_NAME)
  }, [measurementSystem]) // eslint-disable-line react-hooks/exhaustive-deps

  return {
    control,
    fieldName: FIELD_NAME,
    placeholder: getWeightPlaceholder(measured),
    weightUnit: getWeightUnit(measured),
    selectableUnit: featureConfigurations.animals.selectableWeightMeasurementUnit,
    isFormValid: !!typed && !errorKey,
    enteredWeightInGrams: grams,
    localizedWeight,
    handleSubmit,
    measurementSystem,
    setMeasurementSystem,
    storeMeasurementUnit: () =>
      void asyncStore.setItem(PERSISTED_SELECTED_MEASUREMENT_UNIT, measurementSystem).catch(() => {}),
    clearWeightInput: () => setValue(FIELD_NAME, ''),
    /** For an entry that is a weight, but can't be that of this pet. */
    refuseWeight: () => setError(FIELD_NAME, { type: 'value', message: t('ui.organisms.weight_input.invalid_weight') }),
  }
}
