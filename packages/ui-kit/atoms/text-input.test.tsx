import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { useForm } from 'react-hook-form'
import { TextInput } from './text-input'

test('a form has the changed text, and the first wrong field gets the focus and its message', async () => {
  const save = jest.fn()
  const Form = () => {
    const { control, handleSubmit } = useForm({ defaultValues: { name: 'Milo', code: '' } })
    return (
      <>
        <TextInput control={control} name="name" testID="Name" />
        <TextInput
          control={control}
          name="code"
          testID="Code"
          rules={{ required: 'The code is missing' }}
          modifyValue={text => text.toUpperCase()}
        />
        <button onClick={handleSubmit(values => void save(values))}>Save</button>
      </>
    )
  }
  render(<Form />)

  fireEvent.click(screen.getByText('Save'))
  expect((await screen.findByRole('alert')).textContent).toBe('The code is missing')
  expect(document.activeElement).toBe(screen.getByTestId('Code'))

  fireEvent.change(screen.getByTestId('Code'), { target: { value: 'abc' } })
  fireEvent.click(screen.getByText('Save'))
  await waitFor(() => expect(save).toHaveBeenCalledWith({ name: 'Milo', code: 'ABC' }))
  expect(screen.queryByRole('alert')).toBeNull()
})

test('a field shows that it is being filled in until it is left, also when its caller asks to be told', () => {
  const leave = jest.fn()
  const Form = () => (
    <TextInput control={useForm().control} name="weight" testID="Weight" onFocus={undefined} onBlur={leave} />
  )
  render(<Form />)
  const field = screen.getByTestId('Weight')
  const border = () => getComputedStyle(field).borderTopWidth
  const usual = border()

  fireEvent.focus(field)
  expect(border()).not.toBe(usual)
  fireEvent.blur(field)
  expect(border()).toBe(usual)
  expect(leave).toHaveBeenCalledTimes(1)
})
