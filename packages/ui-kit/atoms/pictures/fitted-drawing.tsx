import { View } from 'react-native'
import { colors } from '~/packages/theme'
import { Markup } from '../icon/markup'
import { paintsOf, type Drawing } from './drawings/drawing'

export interface FittedProps {
  height: number | '100%'
  testID?: string
}

const paints = paintsOf(colors)

/** As wide as its parent; the drawing stands in the middle, as large as the height allows. */
export const FittedDrawing = ({ drawing, height, testID }: FittedProps & { drawing: Drawing }) => (
  <View testID={testID} aria-hidden style={{ width: '100%', height }}>
    <Markup viewBox={drawing.viewBox} markup={drawing.draw(paints)} />
  </View>
)
