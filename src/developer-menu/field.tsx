import type { TextInputProps } from 'react-native'
import { tw } from '~/packages/theme'
import { FIELD_FRAME, SizedTextInput } from '~/packages/ui-kit/atoms'

interface Props extends Omit<TextInputProps, 'style'> {
  accessibilityLabel: string
  extraStyle?: string
}

/** A text field of one line outside a form. What developers type is no prose. */
export const Field = ({ extraStyle = '', editable = true, ...props }: Props) => (
  <SizedTextInput
    autoCapitalize="none"
    autoCorrect={false}
    spellCheck={false}
    editable={editable}
    {...props}
    style={tw`${FIELD_FRAME} min-w-0 px-3 text-base font-regular ${editable ? 'text-black-1' : 'text-black-2'} ${extraStyle}`}
  />
)
