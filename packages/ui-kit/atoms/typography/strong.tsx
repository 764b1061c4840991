import type { PropsWithChildren } from 'react'
import { Text } from 'react-native'
import { tw } from '~/packages/theme'

/** The emphasised words of a text: they differ from the text around them in colour only. */
export const Strong = ({ children }: PropsWithChildren) => <Text style={tw`text-typography-primary`}>{children}</Text>
