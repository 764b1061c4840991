import { fireEvent, render, screen } from '@testing-library/react'
import { ListItemTextArea } from './list-item-text-area'

test('each change tells whether the text is valid; a missing text is marked once the field was left', () => {
  const change = jest.fn()
  render(<ListItemTextArea testID="Field" maxLength={5} isRequired={{ message: 'Tell us' }} onChangeText={change} />)
  const field = screen.getByTestId<HTMLTextAreaElement>('Field')

  for (const value of ['limps', 'limping', '']) fireEvent.change(field, { target: { value } })
  expect(change.mock.calls).toEqual([
    [{ value: 'limps', valid: true }],
    [{ value: 'limping', valid: false }],
    [{ value: '', valid: false }],
  ])

  expect(field.placeholder).toBe(' ')
  fireEvent.blur(field)
  expect(field.placeholder).toBe('Tell us')
})

test('a new text of the caller is taken over, what the owner typed over an old one stays', () => {
  const { rerender } = render(<ListItemTextArea testID="Field" value="from the service" />)
  const field = screen.getByTestId<HTMLTextAreaElement>('Field')

  fireEvent.change(field, { target: { value: 'typed' } })
  rerender(<ListItemTextArea testID="Field" value="from the service" />)
  expect(field.value).toBe('typed')

  rerender(<ListItemTextArea testID="Field" value="a draft" />)
  expect(field.value).toBe('a draft')
})
