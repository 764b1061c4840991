import type { ReactNode } from 'react'
import { ScrollView, useWindowDimensions, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Column, COLUMN } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'

/** The sheet opens at 70 % of the window. */
const OPEN_SHARE = 0.7
const HANDLE_HEIGHT = 25

interface Props {
  title?: string
  children?: ReactNode
  buttons: ReactNode
}

/** The buttons stay at the thumb, also where the reasons need scrolling. */
export const SheetPage = ({ title, children, buttons }: Props) => (
  <View style={{ height: useWindowDimensions().height * OPEN_SHARE - HANDLE_HEIGHT }}>
    <ScrollView bounces={false} contentContainerStyle={tw`${COLUMN} grow justify-center gap-6 px-6 py-4`}>
      <Typography type="h2" textAlign="center" text={title} />
      {children}
    </ScrollView>
    <Column style={tw`px-6 pb-6 pt-4`}>{buttons}</Column>
  </View>
)
