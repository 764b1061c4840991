import { fireEvent, render, screen } from '@testing-library/react'
import { SelectBoxDatePicker } from './select-box-date-picker'

test('whole dates are reported, and a required one is asked for when the picker was left without it', () => {
  HTMLInputElement.prototype.showPicker = () => undefined
  const confirm = jest.fn()
  render(<SelectBoxDatePicker testID="Born" placeholder="Born" errorMessage="When?" isRequired onConfirm={confirm} />)
  const field = screen.getByTestId('Born')

  fireEvent.click(field)
  expect(screen.queryByText('When?')).toBeNull()
  fireEvent.blur(field)
  expect(screen.getByText('When?')).toBeTruthy()

  fireEvent.change(field, { target: { value: '2022-12-20' } })
  expect(confirm.mock.calls.map(([date]) => (date as Date).toDateString())).toEqual(['Tue Dec 20 2022'])
  expect(screen.queryByText('When?')).toBeNull()
})

test('half a date that was typed and left counts as none', () => {
  render(<SelectBoxDatePicker testID="Born" errorMessage="When?" isRequired onConfirm={jest.fn()} />)
  const field = screen.getByTestId('Born')
  fireEvent.keyDown(field, { key: '1' })
  fireEvent.blur(field)
  expect(screen.getByText('When?')).toBeTruthy()
})
