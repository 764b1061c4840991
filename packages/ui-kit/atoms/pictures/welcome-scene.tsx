import { useState } from 'react'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { brand } from '~/packages/ui-kit/atoms/pictures/brands/running'
import { Markup } from '../icon/markup'
import { paintsOf } from './drawings/drawing'

const { viewBox, draw } = brand.welcomeScene
const markup = draw(paintsOf(colors))

const LOWEST = 72

/**
 * What stands between logo and title of the first screen. It keeps its shape: it is as large as the room that they leave,
 * and stays away where that is too little.
 */
export const WelcomeScene = () => {
  const [height, setHeight] = useState(Infinity)

  return (
    <View aria-hidden onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)} style={tw`my-2 flex-1`}>
      {height >= LOWEST && (
        <View style={tw`absolute inset-0`}>
          <Markup viewBox={viewBox} markup={markup} />
        </View>
      )}
    </View>
  )
}
