import { act, fireEvent, render, renderHook, screen } from '@testing-library/react'
import { pressBackButton } from '~/packages/platform/fixtures'
import { PhoneScreen } from '../fixtures'
import { Dialog, type DialogProps } from './dialog'
import { useDialog } from './use-dialog'

const show = (props: DialogProps) =>
  render(
    <PhoneScreen>
      <Dialog {...props} />
    </PhoneScreen>,
  )
const buttons = () => screen.queryAllByRole('button').map(button => button.textContent)

test.each([
  ['side by side, the main one at the end', 'horizontal', ['Close', 'Later', 'Yes']],
  ['on lines of their own, the main one at the top', 'vertical', ['Yes', 'Later', 'Close']],
] as const)('buttons stand %s', (_name, actionDirection, order) => {
  show({
    actionDirection,
    primaryAction: { text: 'Yes' },
    secondaryAction: { text: 'Later' },
    closeAction: { text: 'Close' },
  })
  expect(buttons()).toEqual(order)
})

test('a close action without another one serves the cross, the Escape key and the back button alone', () => {
  const onPress = jest.fn()
  show({ title: 'Why?', showCloseIcon: true, closeAction: { text: 'Close', onPress } })
  expect(buttons()).toEqual([''])

  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  fireEvent.keyUp(document, { key: 'Escape' })
  act(pressBackButton)
  expect(onPress).toHaveBeenCalledTimes(3)
})

test('while its main action runs a dialog can’t be left', () => {
  const onPress = jest.fn()
  const primaryAction = { text: 'Cancel it', isLoading: true }
  show({ title: 'Sure?', showCloseIcon: true, primaryAction, closeAction: { text: 'Go back', onPress } })
  fireEvent.click(screen.getByText('Go back'))
  fireEvent.click(screen.getByRole('button', { name: 'Close' }))
  fireEvent.keyUp(document, { key: 'Escape' })
  act(pressBackButton)
  expect(onPress).not.toHaveBeenCalled()
})

test('a dialog that must be answered stays when Escape is pressed', () => {
  const onPress = jest.fn()
  show({ title: 'Signed out', primaryAction: { text: 'OK', onPress } })
  fireEvent.keyUp(document, { key: 'Escape' })
  expect(onPress).not.toHaveBeenCalled()
  expect(screen.getByRole('dialog', { name: 'Signed out' })).toBeTruthy()
})

describe('a dialog that closes by itself', () => {
  beforeEach(() => void jest.useFakeTimers())
  afterEach(() => void jest.useRealTimers())
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms))

  test('stays for its time', () => {
    const { result } = renderHook(() => useDialog())
    act(() => result.current.openSelfClosingDialog())
    wait(1499)
    expect(result.current.dialogVisible).toBe(true)
    wait(1)
    expect(result.current.dialogVisible).toBe(false)
  })

  test('is not closed by an earlier timer once it is opened again', () => {
    const { result } = renderHook(() => useDialog())
    act(() => result.current.openSelfClosingDialog())
    wait(1000)
    act(() => result.current.closeDialog())
    act(() => result.current.openDialog())
    wait(5000)
    expect(result.current.dialogVisible).toBe(true)
  })
})
