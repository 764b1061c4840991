import { memo, type ComponentProps } from 'react'
import type { TextStyle } from 'react-native'
import { colors } from '~/packages/theme'
import { HTMLRenderer, Typography } from '../atoms'

type Props = Omit<ComponentProps<typeof Typography>, 'text'> & {
  mode: 'text' | 'html'
  text: string
  customBaseStyle?: TextStyle
}

export const DialogText = memo(function DialogText({ mode, text, customBaseStyle, ...typography }: Props) {
  if (mode !== 'html') return <Typography {...typography} text={text} />

  const baseStyle: TextStyle = {
    fontSize: 14,
    color: colors.black[1],
    fontWeight: 'normal',
    textAlign: typography.textAlign,
    ...customBaseStyle,
  }
  return <HTMLRenderer HTML={text} customBaseStyle={baseStyle} />
})
