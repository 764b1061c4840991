import { PictureFrame, type Picture } from './picture'

/** A picture in one colour, from an outline of the icon collection. */
export const symbol = (outline: string, ownSize = 24): Picture => {
  const markup = `<path d="${outline}"/>`
  return ({ width = ownSize, height = ownSize, ...props }) => (
    <PictureFrame {...props} width={width} height={height} viewBox="0 0 256 256" markup={markup} />
  )
}
