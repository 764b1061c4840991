/*
 * Edits one environment value in a bottom sheet and stores the result as an override under the
 * value's label. The label and the starting text arrive as route params. Saving closes the sheet
 * and then swaps the configuration screen for a new one.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { ScrollView } from 'react-native'
import { navigationRef, StackActions, useBottomSheet } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { useMMKVOverrideEnvironmentConfigValues } from '~/packages/storage'
import { COLUMN } from '~/packages/ui-kit'
import { Button, ListItemTextArea } from '~/packages/ui-kit/molecules'

/** Replaces one value of the build. */
export const BottomSheetOverrideEnvironmentValueScreen = () => {
  const { label, currentValue } = useRoute().params as ReactNavigation.SheetParamList['DevMenuOverrideEnvironmentValue']
  const { ref, setOnDismiss } = useBottomSheet()
  const { setOverrideValue } = useMMKVOverrideEnvironmentConfigValues()
  // Starts as the current value, so a press without typing stores that value as an override.
  const [text, setText] = useState(currentValue)

  const override = () => {
    setOverrideValue(label, text)
    // Registered before the close below, so that the handler is in place when the sheet goes. The
    // configuration screen reads its rows once per mount, hence the replacement.
    setOnDismiss?.(() => navigationRef.dispatch(StackActions.replace('DeveloperMenuCheckEnvConfig')))
    ref?.current?.forceClose()
  }

  return (
    <ScrollView
      keyboardShouldPersistTaps="handled"
      style={tw`bg-light`}
      contentContainerStyle={tw`${COLUMN} gap-4 px-6 pb-6`}
    >
      <ListItemTextArea
        testID="OverrideEnvironmentValueTextArea"
        primaryLabel={label}
        value={currentValue}
        autoFocus
        onChangeText={({ value }) => setText(value)}
      />
      <Button testID="OverrideEnvironmentValueButton" text="Override value" onPress={override} />
    </ScrollView>
  )
}
