import type { ComponentType } from 'react'
import { StyleSheet, View, type AccessibilityRole, type StyleProp, type ViewStyle } from 'react-native'
import { colors } from '~/packages/theme'
import { Markup } from './markup'

export interface PictureProps {
  width?: number
  height?: number
  /** Absent, empty or "none": the picture keeps its own colours. */
  fill?: string
  style?: StyleProp<ViewStyle>
  testID?: string
  accessibilityLabel?: string
  accessibilityRole?: AccessibilityRole
}

export type Picture = ComponentType<PictureProps>

export const isColour = (fill?: string): fill is string => Boolean(fill) && fill !== 'none'

interface Props extends PictureProps {
  width: number
  height: number
  viewBox: string
  /** Shapes without a colour of their own take `fill`; strokes name it `currentColor`. */
  markup: string
}

/** The box that every picture stands in. A picture without a label is decoration to a screen reader. */
export const PictureFrame = ({ width, height, style, fill, viewBox, markup, ...props }: Props) => (
  <View
    testID={props.testID}
    accessible={Boolean(props.accessibilityLabel)}
    aria-hidden={!props.accessibilityLabel}
    aria-label={props.accessibilityLabel}
    accessibilityRole={props.accessibilityLabel ? (props.accessibilityRole ?? 'image') : undefined}
    style={[{ width, height }, styles.frame, style]}
  >
    <Markup viewBox={viewBox} fill={isColour(fill) ? fill : colors.icon.default} markup={markup} />
  </View>
)

const styles = StyleSheet.create({ frame: { flexShrink: 0 } })
