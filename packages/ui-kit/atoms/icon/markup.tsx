import { SvgXml } from 'react-native-svg'

interface Props {
  viewBox: string
  /** The colour of shapes without one of their own. */
  fill?: string
  markup: string
}

/** Draws shapes, written as the inside of an SVG file, as large as the box around them. */
export const Markup = ({ viewBox, fill, markup }: Props) => (
  <SvgXml xml={`<svg viewBox="${viewBox}">${markup}</svg>`} width="100%" height="100%" fill={fill} color={fill} />
)
