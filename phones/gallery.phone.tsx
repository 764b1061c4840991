import { NavigationContainer } from '@react-navigation/native'
import { createNativeStackNavigator } from '@react-navigation/native-stack'
import type { ComponentType } from 'react'
import type { ReactTestInstance } from 'react-test-renderer'
import i18n from '~/packages/localisation'
import { sections } from '~/src/developer-menu/ui-gallery/sections'
import { close, findAll, open, pressView } from './owner-hands'

const Stack = createNativeStackNavigator()

const openSection = (name: string) =>
  open(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen name={name} component={sections[name] as ComponentType} />
      </Stack.Navigator>
    </NavigationContainer>,
  )

/** In the browser a text may stand anywhere; on a phone only `Text` draws one. */
const isStrayText = ({ type, children }: ReactTestInstance) =>
  !['Text', 'TextInput'].includes(type as string) && children.some(child => typeof child === 'string')

const canBePressed = ({ props }: ReactTestInstance) => 'onClick' in props

beforeAll(() => i18n.changeLanguage('en_GB'))
afterEach(close)

test.each(Object.keys(sections))('%s can be drawn and pressed', async name => {
  await openSection(name)
  for (let place = 0; place < findAll(canBePressed).length; place++) await pressView(findAll(canBePressed)[place]!)
  expect(findAll(isStrayText)).toEqual([])
})
