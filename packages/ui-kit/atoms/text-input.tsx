import { useImperativeHandle, useRef, useState, type Ref } from 'react'
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form'
import {
  View,
  type BlurEvent,
  type FocusEvent,
  type TextInput as NativeTextInput,
  type TextInputProps as NativeTextInputProps,
} from 'react-native'
import { colors, tw } from '~/packages/theme'
import { SizedTextInput } from './typography/sized-text-input'
import { Typography } from './typography/typography'

export interface TextInputProps<Values extends FieldValues = FieldValues>
  extends Omit<NativeTextInputProps, 'style'>, Pick<UseControllerProps<Values>, 'control' | 'name' | 'rules'> {
  isPassword?: boolean
  /** Changes each typed text before the form has it. */
  modifyValue?: (text: string) => string
  /** Classes in place of the field's whole look. */
  styleOverride?: string
  /** The native text field, so that a caller can give it the focus. */
  ref?: Ref<NativeTextInput>
}

/** A text field that belongs to a form. Under it stands what is wrong with its value. */
export const TextInput = <Values extends FieldValues = FieldValues>({
  control,
  name,
  rules,
  isPassword,
  modifyValue = text => text,
  styleOverride,
  textAlign,
  onChangeText,
  onFocus,
  onBlur,
  ref,
  ...props
}: TextInputProps<Values>) => {
  const {
    field,
    fieldState: { error },
  } = useController({ control, name, rules })
  const [isFocused, setIsFocused] = useState(false)

  const input = useRef<NativeTextInput>(null)
  useImperativeHandle(field.ref, () => input.current) // the form gives the focus to the first wrong field
  useImperativeHandle(ref, () => input.current as NativeTextInput)

  const change = (typed: string) => {
    const text = modifyValue(typed)
    field.onChange(text)
    onChangeText?.(text)
  }
  const enter = (event: FocusEvent) => {
    setIsFocused(true)
    onFocus?.(event)
  }
  const leave = (event: BlurEvent) => {
    setIsFocused(false)
    if (onBlur) onBlur(event)
    else field.onBlur()
  }

  // The wider border takes its room from the padding, so that the text stands still.
  const frame = isFocused && !error ? 'border-2 border-black-3 px-[11px]' : 'border border-black-3 px-3'
  const look = `${frame} ${error ? 'border-warning' : ''} mt-2 h-12 rounded bg-light text-black-1`
  return (
    <>
      <SizedTextInput
        ref={input}
        value={field.value}
        onChangeText={change}
        onFocus={enter}
        onBlur={leave}
        secureTextEntry={isPassword}
        placeholderTextColor={error ? colors.warning : colors.black[3]}
        aria-invalid={!!error}
        style={tw.style('font-regular', { fontSize: 16, textAlign }, styleOverride ?? look)}
        {...props}
      />
      {!!error?.message && (
        <View testID="InputError" role="alert" style={tw`mt-1`}>
          <Typography type="tertiary" warning text={error.message} />
        </View>
      )}
    </>
  )
}
