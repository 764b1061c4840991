import { useImperativeHandle, useRef, useState, type Ref } from 'react'
import { useController, type FieldValues, type UseControllerProps } from 'react-hook-form'
import type {
  BlurEvent,
  FocusEvent,
  TextInput as NativeTextInput,
  TextInputProps as NativeTextInputProps,
} from 'react-native'
import { colors, tw } from '~/packages/theme'
import { FieldError } from './field-error'
import { FIELD_FRAME } from './field-frame'
import { SizedTextInput } from './typography/sized-text-input'

export interface TextInputProps<Values extends FieldValues = FieldValues>
  extends Omit<NativeTextInputProps, 'style'>, Pick<UseControllerProps<Values>, 'control' | 'name' | 'rules'> {
  isPassword?: boolean
  /** Changes each typed text before the form has it. */
  modifyValue?: (text: string) => string
  /** Classes in place of the field's whole look. */
  styleOverride?: string
  /** A narrow field leaves its message to a `FieldError` that has more room. */
  messageElsewhere?: boolean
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
  messageElsewhere = false,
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
  const border = isFocused && !error ? 'border-2 px-[11px]' : `px-3 ${error ? 'border-warning' : ''}`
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
        style={tw.style(
          'font-regular',
          { fontSize: 16, textAlign },
          styleOverride ?? `mt-2 ${FIELD_FRAME} text-black-1 ${border}`,
        )}
        {...props}
      />
      {!messageElsewhere && <FieldError control={control} name={name} />}
    </>
  )
}
