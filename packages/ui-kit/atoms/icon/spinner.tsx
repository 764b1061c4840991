import { PictureFrame, type Picture } from './picture'

/** Three quarters of a ring. Whoever shows it turns it. */
export const spinner = (ends: 'square' | 'round'): Picture => {
  const cap = ends === 'round' ? 'round' : 'butt'
  const markup = `<path d="M12 3a9 9 0 1 1-9 9" fill="none" stroke="currentColor" stroke-width="2.5" stroke-linecap="${cap}"/>`
  return ({ width = 24, height = 24, ...props }) => (
    <PictureFrame {...props} width={width} height={height} viewBox="0 0 24 24" markup={markup} />
  )
}
