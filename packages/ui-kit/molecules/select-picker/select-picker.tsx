import { Picker } from '@react-native-picker/picker'
import { useState } from 'react'
import { Platform, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Touchable } from '../../atoms'
import { WheelSheet } from '../wheel-sheet'
import type { SelectPickerProps } from './types'

const NOTHING = -1

/** The phone's own choice: a list over the screen on Android, a wheel at its bottom on the iPhone. */
export const SelectPicker = ({
  items,
  chosen,
  onChoose,
  onClose,
  isDisabled,
  accessibilityLabel,
  testID,
  children,
}: SelectPickerProps) => {
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)

  const close = () => {
    setIsOpen(false)
    onClose()
  }
  const picker = {
    selectedValue: chosen ? items.indexOf(chosen) : NOTHING,
    onValueChange: (position: number) => {
      const item = items[position]
      if (item) onChoose(item)
    },
    children: [
      // Without it the first item would count as chosen already, and choosing it would change nothing.
      ...(chosen ? [] : [<Picker.Item key={NOTHING} label="" value={NOTHING} />]),
      ...items.map(({ label }, position) => <Picker.Item key={position} label={label} value={position} />),
    ],
  }

  if (Platform.OS === 'android')
    return (
      <View>
        {children}
        <Picker
          {...picker}
          testID={testID}
          accessibilityLabel={accessibilityLabel}
          enabled={!isDisabled}
          onBlur={onClose}
          style={tw`absolute inset-0 opacity-0`}
        />
      </View>
    )
  return (
    <>
      <Touchable
        testID={testID}
        accessibilityRole="combobox"
        accessibilityLabel={accessibilityLabel}
        accessibilityValue={{ text: chosen?.label }}
        disabled={isDisabled}
        onPress={() => setIsOpen(true)}
      >
        {children}
      </Touchable>
      {isOpen && (
        <WheelSheet confirm={{ text: t('global.done'), onPress: close }}>
          <Picker {...picker} />
        </WheelSheet>
      )}
    </>
  )
}
