import { useEffect, useRef, useState, type CSSProperties } from 'react'
import { View } from 'react-native'
import { colors, fonts } from '~/packages/theme'
import { useUnseenControl } from '../use-unseen-control'
import type { DatePickerProps } from './types'

/** "2026-03-07": a calendar date, which no time zone moves. */
const inputValue = (date?: Date) => {
  if (!date) return ''
  const [year, month, day] = [date.getFullYear(), date.getMonth() + 1, date.getDate()]
  return `${String(year).padStart(4, '0')}-${String(month).padStart(2, '0')}-${String(day).padStart(2, '0')}`
}

/** At noon, so that the day is the same day in every time zone near this one. */
const readInput = (value: string) => new Date(`${value}T12:00`)

const typingKey = /^(\d|Arrow\w+|Backspace|Delete)$/

/** Whoever types a date sees the digits, in the place of the date that was shown before. */
const typedStyle: CSSProperties = {
  inset: '2px 2px 2px auto',
  width: 'auto',
  height: 'auto',
  padding: '0 10px',
  border: 0,
  opacity: 1,
  backgroundColor: colors.light,
  color: colors.black[1],
  fontFamily: fonts.regular[0],
  fontSize: '1rem',
}

/** The browser's own date field over what is shown: it would write the date in the browser's language. */
export const DatePicker = ({
  date,
  minimumDate,
  maximumDate,
  isDisabled,
  accessibilityLabel,
  testID,
  onConfirm,
  onCancel,
  children,
}: DatePickerProps) => {
  const { ring, style, onFocus, onBlur } = useUnseenControl()
  const input = useRef<HTMLInputElement>(null)
  const isOpen = useRef(false)
  const [isTyping, setIsTyping] = useState(false)
  const value = inputValue(date)

  // The field keeps what is being typed, so it is told of a new date only.
  useEffect(() => {
    if (input.current && input.current.value !== value) input.current.value = value
  }, [value])

  const open = () => {
    isOpen.current = true
    input.current?.showPicker()
  }

  return (
    <View testID="DatePickerPressable" style={ring}>
      {children}
      <input
        ref={input}
        type="date"
        data-testid={testID}
        aria-label={accessibilityLabel}
        disabled={isDisabled}
        defaultValue={value}
        min={inputValue(minimumDate) || '1000-01-01'} // while a year is typed it is 2, 20 and 202 first
        max={inputValue(maximumDate) || '9999-12-31'}
        onClick={open}
        onKeyDown={event => {
          if (typingKey.test(event.key)) setIsTyping(true)
          if (event.key !== 'Enter') return
          event.preventDefault()
          open()
        }}
        onChange={({ target }) => {
          if (!target.value || !target.validity.valid) return
          isOpen.current = false
          setIsTyping(false)
          onConfirm(readInput(target.value))
        }}
        onFocus={onFocus}
        onBlur={({ target }) => {
          if (isOpen.current || isTyping) onCancel()
          isOpen.current = false
          if (isTyping) target.value = value // half a date, or one that is out of bounds, is none
          setIsTyping(false)
          onBlur()
        }}
        style={isTyping ? { ...style, ...typedStyle } : style}
      />
    </View>
  )
}
