import type { PropsWithChildren } from 'react'

/** What both date fields take. The date itself is held by the caller. */
export interface DateFieldProps {
  date?: Date
  /** Shown while there is no date. */
  placeholder?: string
  minimumDate?: Date
  maximumDate?: Date
  /** Stands over the wheels of the iPhone. */
  title?: string
  isRequired?: boolean
  isDisabled?: boolean
  onConfirm: (date: Date) => void
  onCancel?: () => void
  testID?: string
}

export interface DatePickerProps
  extends PropsWithChildren, Omit<DateFieldProps, 'placeholder' | 'isRequired' | 'onCancel'> {
  onCancel: () => void
  locale?: string
  accessibilityLabel?: string
  /** Those of the two buttons. */
  testIDs: { confirm: string; cancel: string }
}
