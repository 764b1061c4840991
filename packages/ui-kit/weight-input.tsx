/*
 * Draws one form row for a pet's weight: a required decimal field bound to the caller's form, and
 * beside it either a select for pounds or kilograms or the unit as plain text. The typed weight
 * goes into the form under `fieldName`, while a chosen unit leaves through `setMeasurementSystem`;
 * the component keeps no unit itself. The field leaves its message to the `FieldError` of the same
 * name, which stands centred below the whole row.
 */
import type { FieldValues, UseControllerProps } from 'react-hook-form'
import { Platform, View, type TextInputProps } from 'react-native'
import type { MeasurementSystem } from '~/packages/constants'
import { tw } from '~/packages/theme'
import { FIELD_FRAME, FieldError, Typography } from './atoms'
import { ListItemSelect, TextField } from './molecules'

/**
 * The label is what the owner reads, the value what is handed on: a choice of "kg" stands for
 * `metric`.
 */
const units: { label: string; value: MeasurementSystem; key: string }[] = [
  { label: 'lb', value: 'imperial', key: 'lb' },
  { label: 'kg', value: 'metric', key: 'kg' },
]

/**
 * Generic over the form's values, so that `fieldName` can only be a path within the form whose
 * `control` is given.
 */
interface Props<Values extends FieldValues>
  extends Pick<UseControllerProps<Values>, 'control'>, Pick<TextInputProps, 'onFocus' | 'onBlur'> {
  fieldName: UseControllerProps<Values>['name']
  placeholder?: string
  /**
   * Drawn as it stands when the unit is fixed; with `selectableUnit` it tells the select where to
   * start.
   */
  weightUnit?: string
  /** The owner may choose between pounds and kilograms. */
  selectableUnit?: boolean
  /**
   * Used only with `selectableUnit`, since the plain text beside the field offers nothing to
   * choose.
   */
  setMeasurementSystem?: (system: MeasurementSystem) => void
  accessibilityLabel?: string
}

/** The weight of a pet, with its unit or a choice of units beside it. */
export const WeightInput = <Values extends FieldValues>({
  control,
  fieldName,
  placeholder,
  weightUnit = '',
  selectableUnit = false,
  setMeasurementSystem,
  accessibilityLabel,
  onFocus,
  onBlur,
}: Props<Values>) => (
  <View style={tw`mt-3`}>
    <View style={tw`flex-row items-start justify-center`}>
      <View style={tw`w-30`}>
        <TextField
          testID="AnimalWeightInput"
          control={control}
          name={fieldName}
          placeholder={placeholder}
          isRequired
          messageElsewhere
          autoFocus
          keyboardType="decimal-pad"
          textAlign="right"
          accessibilityLabel={accessibilityLabel}
          accessibilityRole={Platform.OS === 'android' ? 'none' : undefined}
          onFocus={onFocus}
          onBlur={onBlur}
        />
      </View>
      {selectableUnit ? (
        <View style={tw`ml-2 mt-2 w-30 px-2 ${FIELD_FRAME}`}>
          <ListItemSelect
            testID="SelectWeightMeasurementSystemWrapper"
            accessibilityLabel="lb / kg"
            items={units}
            initialValue={weightUnit}
            itemKey={weightUnit}
            onValueSelected={setMeasurementSystem}
          />
        </View>
      ) : (
        <View style={tw`pl-2 pt-5`}>
          <Typography type="primary" text={weightUnit} textAlign="center" testID="AnimalWeightText" />
        </View>
      )}
    </View>
    <FieldError control={control} name={fieldName} textAlign="center" />
  </View>
)
