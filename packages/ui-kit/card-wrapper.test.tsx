import { fireEvent, render, screen } from '@testing-library/react'
import { CardWrapper } from './card-wrapper'
import { Button } from './molecules'

test('a card that holds a button is pressed as a whole, but is one control, not two', () => {
  const openByCard = jest.fn()
  const openByButton = jest.fn()
  render(
    <CardWrapper testID="Offer" onPress={openByCard} holdsButton>
      <Button text="Read more" onPress={openByButton} />
    </CardWrapper>,
  )
  const button = screen.getByRole('button')
  expect(button.textContent).toBe('Read more')
  expect(screen.getByTestId('Offer').tabIndex).toBe(-1)

  fireEvent.click(screen.getByTestId('Offer'))
  expect(openByCard).toHaveBeenCalledTimes(1)
  fireEvent.click(button)
  expect(openByButton).toHaveBeenCalledTimes(1)
  expect(openByCard).toHaveBeenCalledTimes(1)
})
