import { act, fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { Text } from 'react-native'
import { PhoneScreen } from '../fixtures'
import { Touchable } from './touchable'
import { Veil } from './veil'

test('of several buttons the chosen one can be heard in the browser too', () => {
  render(
    ['Today', 'Tomorrow'].map((day, position) => (
      <Touchable key={day} accessibilityRole="button" aria-selected={position === 1}>
        <Text>{day}</Text>
      </Touchable>
    )),
  )
  expect(screen.getByRole('button', { pressed: true }).textContent).toBe('Tomorrow')
})

test('what goes as soon as it is pressed leaves a veil over what takes its place', () => {
  jest.useFakeTimers()
  const Page = () => {
    const [isOpen, setIsOpen] = useState(true)
    return (
      <>
        {isOpen && <Touchable onPress={() => setIsOpen(false)}>{<Text>Retry</Text>}</Touchable>}
        <Veil />
      </>
    )
  }
  render(
    <PhoneScreen>
      <Page />
    </PhoneScreen>,
  )
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.queryByTestId('Veil')).toBeNull()
  fireEvent.click(screen.getByText('Retry'))
  expect(screen.getByTestId('Veil')).toBeTruthy()
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.queryByTestId('Veil')).toBeNull()
  jest.useRealTimers()
})

test('a button that is locked while it works gets the focus back', () => {
  const Page = ({ isSaving }: { isSaving: boolean }) => (
    <Touchable accessibilityRole="button" disabled={isSaving} onPress={() => {}}>
      <Text>Save</Text>
    </Touchable>
  )
  const { rerender } = render(<Page isSaving={false} />)
  const button = screen.getByRole('button')
  button.focus()
  fireEvent.click(button)
  rerender(<Page isSaving />)
  button.blur() // as browsers do
  rerender(<Page isSaving={false} />)
  expect(document.activeElement).toBe(button)
})
