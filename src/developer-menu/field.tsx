import type { TextInputProps, TextStyle } from 'react-native'
import { tw } from '~/packages/theme'
import { FIELD_FRAME, SizedTextInput } from '~/packages/ui-kit/atoms'

interface Props extends Omit<TextInputProps, 'style'> {
  accessibilityLabel: string
  extraStyle?: string
}

/** A text field outside a form. It shows long keys and addresses whole, but never holds a line break. */
export const Field = ({ extraStyle = '', editable = true, onChangeText, ...props }: Props) => (
  <SizedTextInput
    multiline
    blurOnSubmit
    autoCapitalize="none"
    autoCorrect={false}
    spellCheck={false}
    editable={editable}
    onChangeText={text => onChangeText?.(text.replace(/[\r\n]+/g, ''))}
    {...props}
    style={
      {
        ...tw`${FIELD_FRAME} h-auto min-h-12 min-w-0 px-3 py-[11px] text-base font-regular
          ${editable ? 'text-black-1' : 'text-black-2'} ${extraStyle}`,
        fieldSizing: 'content', // the browser’s field grows with its text only when told so
      } as TextStyle
    }
  />
)
