import type { ReactNode } from 'react'
import { ScrollView } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'

/** A step that one tap answers: it has no buttons below. */
export const ChoiceScreen = ({ testID, children }: { testID: string; children: ReactNode }) => {
  const { bottom } = useSafeAreaInsets()
  return (
    <Fade testID={testID} style={tw`flex-1 bg-main`}>
      <ScrollView contentContainerStyle={[tw`${COLUMN} px-6 pt-2`, { paddingBottom: bottom + 50 }]}>
        {children}
      </ScrollView>
    </Fade>
  )
}
