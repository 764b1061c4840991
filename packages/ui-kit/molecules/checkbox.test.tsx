import { fireEvent, render, screen } from '@testing-library/react'
import { Checkbox } from './checkbox'

test('a box toggles by itself, by pointer and space bar, and follows its caller', () => {
  const change = jest.fn()
  const { rerender } = render(<Checkbox text="Friendly" onChange={change} />)
  const box = screen.getByRole('checkbox', { name: 'Friendly' })

  fireEvent.click(box)
  expect(box.getAttribute('aria-checked')).toBe('true')
  fireEvent.keyDown(box, { key: ' ' })
  expect(change.mock.calls).toEqual([[true], [false]])

  rerender(<Checkbox text="Friendly" onChange={change} checked />)
  expect(box.getAttribute('aria-checked')).toBe('true')
})

test('a box inside a larger control is no control itself', () => {
  render(<Checkbox text="Friendly" disablePress checked />)
  expect(screen.queryByRole('checkbox')).toBeNull()
})
