import { colors } from '~/packages/theme'
import { PictureFrame, type Picture } from './picture'

const rim = `<circle cx="256" cy="256" r="246" fill="none" stroke="${colors.black[5]}" stroke-width="20"/>`

/** A round flag; a faint rim keeps a white one visible on white. */
export const flag = (shapes: string): Picture => {
  const markup = shapes + rim
  return ({ width = 24, height = 24, style, ...props }) => (
    <PictureFrame
      {...props}
      width={width}
      height={height}
      style={[{ borderRadius: width / 2, overflow: 'hidden' }, style]}
      viewBox="0 0 512 512"
      markup={markup}
    />
  )
}
