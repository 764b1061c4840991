import { fireEvent, render, screen } from '@testing-library/react'
import { ListItemSelect } from './list-item-select'

const units = [
  { label: 'lb', value: 'imperial', key: 'lb' },
  { label: 'kg', value: 'metric', key: 'kg' },
]

test('a choice is reported with its value, and the picker tells when it was left', () => {
  const [select, complete] = [jest.fn(), jest.fn()]
  render(<ListItemSelect items={units} initialValue="metric" onValueSelected={select} onCompleted={complete} />)
  const picker = screen.getByTestId('PickerSelect')

  fireEvent.focus(picker)
  fireEvent.change(picker, { target: { value: '0' } })
  fireEvent.blur(picker)
  expect(select.mock.calls).toEqual([['imperial']])
  expect(complete.mock.calls).toEqual([['imperial']])
})

test.each([
  ['kg', 'kg'],
  ['oz', 'oz'], // no item of the list
])('with the key %s the row shows "%s"', (itemKey, shown) => {
  render(<ListItemSelect items={units} itemKey={itemKey} />)
  expect(screen.getAllByText(shown)[0]?.tagName).toBe('DIV')
})
