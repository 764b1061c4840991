/*
 * Shows the three button types, each on a light ground and inverted on a dark one: six groups of
 * seven buttons. flatMap joins the pairs into one flat array, so a key needs both parts, as in
 * primary-false. The long German label shows what happens to a text wider than the button.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Button } from '~/packages/ui-kit/molecules'
import { Example } from './example'

const types = ['primary', 'secondary', 'tertiary'] as const
/**
 * Gives a button a handler without any effect. Call, Loading and Disabled get no handler at all.
 */
const nothing = () => undefined

export const ButtonExamples = () =>
  types.flatMap(type =>
    [false, true].map(inverted => (
      <Example key={`${type}-${inverted}`} on={inverted ? 'dark' : 'light'}>
        <View style={tw`gap-3`}>
          <Button type={type} inverted={inverted} text={`A ${type} button`} onPress={nothing} />
          <Button
            type={type}
            inverted={inverted}
            text="Next"
            icon={{ key: 'ArrowRightIcon', position: 'right' }}
            onPress={nothing}
          />
          <Button type={type} inverted={inverted} text="Call" icon={{ key: 'VideocamOnIcon', position: 'left' }} />
          <Button type={type} inverted={inverted} text="Loading" isLoading />
          <Button type={type} inverted={inverted} text="Disabled" disabled />
          <Button type={type} inverted={inverted} text="Delete the pet" danger onPress={nothing} />
          <Button
            type={type}
            inverted={inverted}
            text="Krankenversicherungsbescheinigung für den Tierarzt herunterladen"
            icon={{ key: 'DownloadIcon', position: 'left' }}
            onPress={nothing}
          />
        </View>
      </Example>
    )),
  )
