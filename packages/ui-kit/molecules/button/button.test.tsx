import { fireEvent, render, screen } from '@testing-library/react'
import { Button } from './button'

test.each([
  ['a usable button', {}, 1],
  ['a disabled one', { disabled: true }, 0],
  ['one whose action runs', { isLoading: true }, 0],
])('%s takes presses accordingly', (_name, props, presses) => {
  const press = jest.fn()
  render(
    <Button
      text="Book"
      onPress={press}
      icon={{ key: 'ArrowRightIcon', position: 'right', testID: 'Arrow' }}
      {...props}
    />,
  )
  fireEvent.click(screen.getByRole('button', { name: 'Book' }))
  expect(press).toHaveBeenCalledTimes(presses)
  // The spinner takes the icon's place.
  expect(screen.queryByTestId('Arrow') === null).toBe('isLoading' in props)
})
