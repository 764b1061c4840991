import type { PropsWithChildren } from 'react'

export interface SelectItem {
  label: string
  value: string | number
  /** Needed only where a row is told by `itemKey` what to show. */
  key?: string | number
}

export interface SelectPickerProps extends PropsWithChildren {
  items: SelectItem[]
  chosen?: SelectItem
  onChoose: (item: SelectItem) => void
  onClose: () => void
  isDisabled: boolean
  accessibilityLabel?: string
  testID: string
}
