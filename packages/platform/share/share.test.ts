import { fireEvent, screen, waitFor } from '@testing-library/react'
import { shareMessage } from '.'

const press = (testID: string) => fireEvent.click(document.querySelector(`[data-testid="${testID}"]`)!)
const setClipboard = (writeText: (text: string) => Promise<void>) =>
  Object.defineProperty(navigator, 'clipboard', { value: { writeText }, configurable: true })

test.each([
  ['copied', 'ShareSheetCopy', true],
  ['dismissed', 'ShareSheetClose', false],
])('a browser without a share sheet shows the message; %s', async (_name, button, expected) => {
  const copied: string[] = []
  setClipboard(text => Promise.resolve(void copied.push(text)))
  const result = shareMessage('Come and see Biscuit')
  press(button)
  expect(await result).toEqual({ wasShared: expected })
  expect(copied).toEqual(expected ? ['Come and see Biscuit'] : [])
  expect(screen.queryByRole('dialog')).toBeNull()
})

test('what could not be copied is not called shared', async () => {
  const writeText = jest.fn(() => Promise.reject(new Error('not allowed')))
  setClipboard(writeText)
  const result = shareMessage('Come and see Biscuit')
  press('ShareSheetCopy')
  await waitFor(() => expect(writeText).toHaveBeenCalled())
  expect(screen.getByText('Come and see Biscuit')).toBeTruthy()
  press('ShareSheetClose')
  expect(await result).toEqual({ wasShared: false })
})
