import { get, useFormState, type FieldValues, type UseControllerProps } from 'react-hook-form'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from './typography/typography'

interface Props<Values extends FieldValues> extends Pick<UseControllerProps<Values>, 'control' | 'name'> {
  textAlign?: 'left' | 'center'
}

/** What is wrong with the value of a form's field, in words. */
export const FieldError = <Values extends FieldValues = FieldValues>({ control, name, textAlign }: Props<Values>) => {
  const { errors } = useFormState({ control, name })
  const error = get<typeof errors, { message?: string } | undefined>(errors, name)
  if (!error?.message) return null

  return (
    <View testID="InputError" role="alert" style={tw`mt-1`}>
      <Typography type="tertiary" warning text={error.message} textAlign={textAlign} />
    </View>
  )
}
