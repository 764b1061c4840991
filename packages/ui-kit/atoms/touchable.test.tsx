import { render, screen } from '@testing-library/react'
import { Text } from 'react-native'
import { Touchable } from './touchable'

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
