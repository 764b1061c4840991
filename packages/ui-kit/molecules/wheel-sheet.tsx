import type { PropsWithChildren } from 'react'
import { Pressable, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { Typography } from '../atoms'
import { ReturningModal } from '../dialog/returning-modal'
import { Button } from './button/button'

interface SheetButton {
  text: string
  onPress: () => void
  testID?: string
}

interface Props extends PropsWithChildren {
  title?: string
  confirm: SheetButton
  cancel?: SheetButton
  testID?: string
}

/** Holds a wheel of the iPhone at the bottom of the screen. */
export const WheelSheet = ({ title, confirm, cancel, testID, children }: Props) => {
  const { bottom } = useSafeAreaInsets()
  const dismiss = (cancel ?? confirm).onPress
  return (
    <ReturningModal transparent animationType="slide" onRequestClose={dismiss} testID={testID}>
      <Pressable accessible={false} onPress={dismiss} style={tw`flex-1`} />
      <View style={[tw`rounded-t-2xl bg-light px-6 pt-2 shadow-xl shadow-black-1`, { paddingBottom: bottom + 16 }]}>
        {!!title && (
          <View style={tw`m-3 flex-row justify-center`}>
            <Typography text={title} textAlign="center" />
          </View>
        )}
        {children}
        <Button {...confirm} />
        {cancel && <Button {...cancel} type="tertiary" extraContainerStyle="mt-2" />}
      </View>
    </ReturningModal>
  )
}
