import type { FieldValues, UseControllerProps } from 'react-hook-form'
import { Platform, View } from 'react-native'
import { tw } from '~/packages/theme'
import { FieldError, Typography } from './atoms'
import { TextField } from './molecules'

interface Props<Values extends FieldValues> extends Pick<UseControllerProps<Values>, 'control'> {
  fieldName: UseControllerProps<Values>['name']
  placeholder?: string
  heightUnit?: string
  accessibilityLabel?: string
}

/** The height of a pet, with its unit beside it. */
export const HeightInput = <Values extends FieldValues>({
  control,
  fieldName,
  placeholder = '0',
  heightUnit,
  accessibilityLabel,
}: Props<Values>) => (
  <View style={tw`my-7`}>
    <View style={tw`flex-row justify-center`}>
      <View style={tw`w-30 justify-start`}>
        <TextField
          testID="AnimalHeightInput"
          autoFocus
          control={control}
          name={fieldName}
          placeholder={placeholder}
          keyboardType="decimal-pad"
          isRequired
          messageElsewhere
          accessibilityLabel={accessibilityLabel}
          accessibilityRole={Platform.OS === 'android' ? 'none' : undefined}
        />
      </View>
      <View style={tw`justify-end self-start pl-2 pt-5`}>
        <Typography type="primary" text={heightUnit} textAlign="center" />
      </View>
    </View>
    <FieldError control={control} name={fieldName} textAlign="center" />
  </View>
)
