import type { PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'

interface Props extends PropsWithChildren {
  background?: 'bg-main' | 'bg-white-1'
  testID?: string
  scrollViewTestID?: string
  /** What the scrolled content is laid out with. */
  contentStyle?: string
}

/** The frame of the menu and of what it opens. */
export const DeveloperScreen = ({
  background = 'bg-main',
  testID = 'DeveloperMenuScreen',
  scrollViewTestID = 'DeveloperMenuScrollView',
  contentStyle = '',
  children,
}: Props) => {
  const { bottom, left, right } = useSafeAreaInsets()
  return (
    <View testID={testID} style={[tw`flex-1 ${background}`, { paddingLeft: left, paddingRight: right }]}>
      <ScrollView
        testID={scrollViewTestID}
        tabIndex={0} // the keyboard scrolls what has the focus, and some of these screens hold nothing else
        keyboardShouldPersistTaps="handled" // what was typed is saved with one press
        automaticallyAdjustKeyboardInsets
        contentContainerStyle={[tw`${COLUMN} px-5 ${contentStyle}`, { paddingBottom: bottom + 40 }]}
      >
        {children}
      </ScrollView>
    </View>
  )
}
