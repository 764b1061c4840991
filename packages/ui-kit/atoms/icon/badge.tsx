import { ground, type Drawing } from '../pictures/drawings/drawing'
import { illustration } from './illustration'
import { isColour, type Picture } from './picture'
import { symbol } from './symbol'

/** A symbol on a disc. Asked for one colour, it is the symbol alone. */
export const badge = (outline: string): Picture => {
  const disc: Drawing = {
    viewBox: '0 0 512 512',
    draw: paints => `${ground(paints, 'M256 0a256 256 0 1 1 0 512 256 256 0 0 1 0-512Z')}
<path fill="${paints.ink}" transform="translate(128 128)" d="${outline}"/>`,
  }
  const OnDisc = illustration(disc, 56)
  const Alone = symbol(outline, 56)
  return props => (isColour(props.fill) ? <Alone {...props} /> : <OnDisc {...props} />)
}
