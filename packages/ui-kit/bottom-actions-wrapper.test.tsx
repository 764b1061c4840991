import { render, screen } from '@testing-library/react'
import { BottomActionsWrapper } from './bottom-actions-wrapper'
import { PhoneScreen } from './fixtures'
import { ListItemTextArea } from './molecules'

test.each([
  ['can be typed in', false],
  ['is locked while it is being saved', true],
])('a field %s', (_name, isLoading) => {
  render(
    <PhoneScreen>
      <BottomActionsWrapper buttonProps={{ text: 'Continue', isLoading }}>
        <ListItemTextArea testID="Description" value="She limps." onChangeText={() => {}} />
      </BottomActionsWrapper>
    </PhoneScreen>,
  )
  expect(screen.getByTestId<HTMLTextAreaElement>('Description').readOnly).toBe(isLoading)
})
