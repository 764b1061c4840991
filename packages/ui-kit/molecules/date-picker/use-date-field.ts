import { useState } from 'react'
import { formatLongDate, useTranslation } from '~/packages/localisation'
import type { DateFieldProps } from './types'

/** A required field complains once its picker was left without a date. */
export const useDateField = ({ date, placeholder, isRequired, onConfirm, onCancel }: DateFieldProps) => {
  useTranslation() // the date follows the language
  const [isMissing, setIsMissing] = useState(false)

  const confirm = (picked: Date) => {
    setIsMissing(false)
    onConfirm(picked)
  }
  const cancel = () => {
    setIsMissing(!!isRequired && !date)
    onCancel?.()
  }
  return { text: date ? formatLongDate(date) : placeholder, isMissing, confirm, cancel }
}
