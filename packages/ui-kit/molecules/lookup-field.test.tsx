import { render, screen } from '@testing-library/react'
import { useForm } from 'react-hook-form'
import { LookupField } from './lookup-field'

test('the cross stands at the end of a search field also while the code of its input is fetched', async () => {
  const Search = () => (
    <LookupField testID="Breed" control={useForm().control} name="breed" enableCancel onCancelPress={jest.fn()} />
  )
  render(<Search />)
  const beforeTheCross = () => screen.getByRole('button').previousElementSibling as Element
  expect(beforeTheCross().tagName).toBe('DIV')
  expect(getComputedStyle(beforeTheCross()).flexGrow).toBe('1')

  await screen.findByTestId('Breed-textInput')
  expect(beforeTheCross().tagName).toBe('INPUT')
})
