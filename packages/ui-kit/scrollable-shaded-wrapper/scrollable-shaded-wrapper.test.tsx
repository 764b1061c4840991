import { NavigationContainer, useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import { fireEvent, render, screen } from '@testing-library/react'
import { useState } from 'react'
import { Pressable, Text, TextInput } from 'react-native'
import { ScrollableShadedWrapper } from './scrollable-shaded-wrapper'

const Stack = createNativeStackNavigator()

/** A question screen whose request the test ends by pressing what happens to it. */
const Question = () => {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const [request, setRequest] = useState('')
  return (
    <>
      {['sent', 'failed', 'done'].map(step => (
        <Pressable key={step} onPress={() => setRequest(step)}>
          <Text>{step}</Text>
        </Pressable>
      ))}
      <Pressable onPress={() => navigation.navigate('Next')}>
        <Text>leave</Text>
      </Pressable>
      <ScrollableShadedWrapper
        isLoading={request === 'sent'}
        hasFailed={request === 'failed'}
        footer={<Text>footer</Text>}
      >
        <TextInput testID="Answer" />
      </ScrollableShadedWrapper>
    </>
  )
}

const Next = () => {
  const navigation = useNavigation()
  return (
    <Pressable onPress={() => navigation.goBack()}>
      <Text>back</Text>
    </Pressable>
  )
}

const press = (...names: string[]) => names.forEach(name => fireEvent.click(screen.getByText(name)))
const isWaiting = () => screen.queryByTestId('LoadingSpinner') !== null && screen.queryByText('footer') === null

beforeEach(() => {
  render(
    <NavigationContainer>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="Question" component={Question} />
        <Stack.Screen name="Next" component={Next} />
      </Stack.Navigator>
    </NavigationContainer>,
  )
})

test('an answer that has arrived keeps the spinner until the owner comes back', () => {
  press('sent', 'done')
  expect(isWaiting()).toBe(true)
  press('leave', 'back')
  expect(isWaiting()).toBe(false)
})

test('an answer that could not be sent is there to be sent again', () => {
  fireEvent.change(screen.getByTestId('Answer'), { target: { value: 'She eats grass' } })
  press('sent')
  expect(isWaiting()).toBe(true)
  press('failed')
  expect(isWaiting()).toBe(false)
  expect(screen.getByTestId<HTMLInputElement>('Answer').value).toBe('She eats grass')
})
