import { fireEvent, screen } from '@testing-library/react'
import { showAlert } from '.'

const escape = () => screen.getByRole<HTMLDialogElement>('alertdialog').close()

test('a press tells what the owner chose, once, and closes the alert', () => {
  const pressed: string[] = []
  showAlert('Delete Biscuit?', undefined, [
    { text: 'Keep', style: 'cancel', onPress: () => pressed.push('keep') },
    { text: 'Delete', style: 'destructive', onPress: () => pressed.push('delete') },
  ])
  fireEvent.click(screen.getByText('Delete'))
  expect(pressed).toEqual(['delete'])
  expect(screen.queryByRole('alertdialog')).toBeNull()
})

test.each([
  ['the cancel button', [{ text: 'Delete' }, { text: 'Keep', style: 'cancel' as const }], false, 'Keep'],
  ['the only button', [{ text: 'Continue' }], false, 'Continue'],
  ['a dismissal where that is allowed', [{ text: 'Yes' }, { text: 'No' }], true, 'dismissed'],
  ['nothing where a choice is needed', [{ text: 'Yes' }, { text: 'No' }], false, undefined],
])('Escape is %s', (_name, buttons, cancelable, expected) => {
  let chosen: string | undefined
  showAlert(
    'A question',
    undefined,
    buttons.map(button => ({ ...button, onPress: () => void (chosen = button.text) })),
    { cancelable, onDismiss: () => void (chosen = 'dismissed') },
  )
  escape()
  expect(chosen).toBe(expected)
  expect(screen.queryByRole('alertdialog') === null).toBe(expected !== undefined)
})
