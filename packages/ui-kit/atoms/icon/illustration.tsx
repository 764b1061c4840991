import { colors } from '~/packages/theme'
import { paintsOf, type Drawing, type Paints } from '../pictures/drawings/drawing'
import { isColour, PictureFrame, type Picture } from './picture'

const ownPaints = paintsOf(colors)
const oneColour: Paints = {
  ink: 'currentColor',
  second: 'currentColor',
  spark: 'currentColor',
  ground: 'none',
  cut: colors.light,
}

/** A picture in several paints. Asked for one colour, it is that colour's shape with its gaps. */
export const illustration = ({ viewBox, draw }: Drawing, ownWidth: number, ownHeight = ownWidth): Picture => {
  return ({ width = ownWidth, height = ownHeight, ...props }) => (
    <PictureFrame
      {...props}
      width={width}
      height={height}
      viewBox={viewBox}
      markup={draw(isColour(props.fill) ? oneColour : ownPaints)}
    />
  )
}
