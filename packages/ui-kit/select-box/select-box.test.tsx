import { fireEvent, render, screen } from '@testing-library/react'
import { useForm } from 'react-hook-form'
import { Pressable, Text } from 'react-native'
import { PhoneScreen } from '../fixtures'
import { SelectBox } from './select-box'

const countries = ['Norge', 'Sverige']

const Address = () => {
  const { control } = useForm({ defaultValues: { country: '' } })
  return (
    <PhoneScreen>
      <SelectBox
        testID="Country"
        control={control}
        inputName="country"
        title="Country"
        placeholder="Search"
        enableSearch
      >
        {({ searchQuery, handleSelection }) =>
          countries
            .filter(country => country.toLowerCase().includes(searchQuery))
            .map(country => (
              <Pressable key={country} onPress={() => handleSelection(country)}>
                <Text>{country}</Text>
              </Pressable>
            ))
        }
      </SelectBox>
    </PhoneScreen>
  )
}

const open = () => fireEvent.click(screen.getByRole('button', { name: /Country/ }))
const search = () => screen.getByPlaceholderText<HTMLInputElement>('Search')

test('a value is searched for, chosen and shown; the next search starts anew', () => {
  render(<Address />)
  open()
  fireEvent.change(search(), { target: { value: 'sv' } })
  expect(screen.queryByText('Norge')).toBeNull()

  fireEvent.click(screen.getByText('Sverige'))
  expect(screen.getByTestId('Country').textContent).toBe('Sverige')
  expect(screen.queryByRole('dialog')).toBeNull()

  open()
  expect(search().value).toBe('')
  fireEvent.click(screen.getByTestId('CancelButton'))
  expect(screen.getByTestId('Country').textContent).toBe('Sverige')
})
