import { useRef } from 'react'
import { View } from 'react-native'
import { useUnseenControl } from '../use-unseen-control'
import type { SelectPickerProps } from './types'

/** The browser's own choice over what is shown. */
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
  const { ring, style, onFocus, onBlur } = useUnseenControl()
  const isOpen = useRef(false)

  // The browser doesn't tell when its list closes: a choice closes it, and so does leaving it.
  const close = () => {
    if (isOpen.current) onClose()
    isOpen.current = false
  }

  return (
    <View style={ring}>
      {children}
      <select
        data-testid={testID}
        aria-label={accessibilityLabel}
        disabled={isDisabled}
        value={chosen ? items.indexOf(chosen) : ''}
        onFocus={event => {
          isOpen.current = true
          onFocus(event)
        }}
        onBlur={() => {
          close()
          onBlur()
        }}
        onChange={({ target }) => {
          const item = items[Number(target.value)]
          if (item) onChoose(item)
        }}
        style={style}
      >
        {!chosen && <option value="" hidden />}
        {items.map(({ label }, position) => (
          <option key={position} value={position}>
            {label}
          </option>
        ))}
      </select>
    </View>
  )
}
