import { useEffect, useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { useSelector } from 'react-redux'
import type { MeasurementSystem } from '~/packages/constants'
import { convertHeightUnit, getHeightUnit, useTranslation } from '~/packages/localisation'
import { getMeasurementSystemByMarket, type Animal } from '~/packages/service-access'
import { isHeightAccepted } from './height-limits'
import { ToggleHeightMeasurementSystem } from './toggle-height-measurement-system'
import { readTypedNumber } from './typed-number'

const FIELD_NAME = 'height' as const

interface Heights {
  measurementSystem: MeasurementSystem
  /** Centimetres, as the pet's record holds them. */
  animalHeight: number
}

/** The height as the field shows it at first. */
export const getInputDefaultValueByMeasurementSystem = ({ measurementSystem, animalHeight }: Heights) =>
  String(measurementSystem === 'imperial' ? convertHeightUnit(animalHeight, 'inch') : animalHeight)

/** What was typed, in whole centimetres; nothing when it is no number. */
export const getEnteredHeightInCmByMeasurementSystem = (entry: {
  measurementSystem: MeasurementSystem
  heightField?: string | null
}) => {
  const height = readTypedNumber(entry.heightField)
  if (height === undefined) return undefined
  return entry.measurementSystem === 'imperial' ? convertHeightUnit(height, 'cm') : Math.round(height)
}

interface Props {
  animal: Pick<Animal, 'height'>
  measurementSystemOverride?: MeasurementSystem
  enableToggleMeasurementSystem?: boolean
}

/** The form of one field in which an owner types a pet's height in the unit of their market. */
export const useAnimalHeightInput = ({
  animal,
  measurementSystemOverride,
  enableToggleMeasurementSystem = false,
}: Props) => {
  const { t } = useTranslation()
  const systemOfMarket = useSelector(getMeasurementSystemByMarket)
  const [measurementSystem, setMeasurementSystem] = useState(measurementSystemOverride ?? systemOfMarket)
  const [localizedHeight] = useState(() =>
    getInputDefaultValueByMeasurementSystem({ measurementSystem, animalHeight: Number(animal.height) || 0 }),
  )
  const { control, setError, clearErrors } = useForm({ defaultValues: { [FIELD_NAME]: localizedHeight } })
  const heightField = useWatch({ control, name: FIELD_NAME })
  const isHeightInvalid = !isHeightAccepted(heightField, measurementSystem)
  const enteredHeightInCm = getEnteredHeightInCmByMeasurementSystem({ measurementSystem, heightField })

  // An error shows from a press until the next key.
  useEffect(() => clearErrors(FIELD_NAME), [heightField, measurementSystem, clearErrors])

  const handleInputError = () => {
    const unit = measurementSystem === 'imperial' ? 'inch' : 'cm'
    if (isHeightInvalid)
      setError(FIELD_NAME, { message: t(`features.animals.animal_height_validation_error_in_${unit}`) })
    else clearErrors(FIELD_NAME)
  }

  return {
    control,
    fieldName: FIELD_NAME,
    placeholder: '0',
    heightUnit: getHeightUnit({ measurementSystem }),
    localizedHeight,
    isHeightInvalid,
    enteredHeightInCm,
    handleInputError,
    toggleMeasurementSystemComponent: enableToggleMeasurementSystem ? (
      <ToggleHeightMeasurementSystem
        measurementSystem={measurementSystem}
        enteredHeightInCm={enteredHeightInCm}
        onTogglePress={() => setMeasurementSystem(measurementSystem === 'metric' ? 'imperial' : 'metric')}
      />
    ) : undefined,
  }
}
