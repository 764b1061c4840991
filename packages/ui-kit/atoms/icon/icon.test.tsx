/*
 * Renders `Icon` into a page and checks what a user meets there: nothing for a name without a
 * picture, one control for one that can be pressed, and the expected size.
 */
import { fireEvent, render, screen } from '@testing-library/react'
import { Icon, iconExists } from './icon'

// `constructor` is inherited by every plain object, so a lookup without the own-key check would
// find a function here.
test.each(['NoSuchIcon', 'constructor', undefined])(
  'a name without a picture (%s) leaves nothing to see or to press',
  name => {
    const { container } = render(<Icon icon={name} handlePress={jest.fn()} />)
    expect(container.innerHTML).toBe('')
    expect(iconExists(name)).toBe(false)
  },
)

test('an icon that can be pressed is one control with one name', () => {
  const onPress = jest.fn()
  render(
    <Icon
      icon="CancelIcon"
      testID="Clear"
      handlePress={onPress}
      accessibilityLabel="Clear"
      accessibilityRole="button"
    />,
  )
  // Comparing the whole list also fails when the picture inside repeats the button's label.
  expect(screen.getAllByLabelText('Clear')).toEqual([screen.getByRole('button')])
  fireEvent.click(screen.getByTestId('Clear'))
  expect(onPress).toHaveBeenCalledTimes(1)
})

test.each([
  ['keeps its own size', undefined, ['120px', '114px']],
  ['takes the size it is given', 60, ['60px', '60px']],
])('a picture %s', (_case, size, [width, height]) => {
  render(<Icon icon="MildPlaqueDogIcon" size={size} testID="Teeth" />)
  expect(screen.getByTestId('Teeth').style).toMatchObject({ width, height })
})
