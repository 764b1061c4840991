import { ground, type Drawing } from '../pictures/drawings/drawing'
import { illustration } from './illustration'
import { isColour, type Picture } from './picture'
import { symbol } from './symbol'

/** Two pictures under one name: in colours of its own, and in the one that is asked for. */
export const ownOrOneColour = (Own: Picture, OneColour: Picture): Picture =>
  function OwnOrOneColour(props) {
    return isColour(props.fill) ? <OneColour {...props} /> : <Own {...props} />
  }

/** A symbol on a disc. Asked for one colour, it is the symbol alone. */
export const badge = (outline: string): Picture => {
  const disc: Drawing = {
    viewBox: '0 0 512 512',
    draw: paints => `${ground(paints, 'M256 0a256 256 0 1 1 0 512 256 256 0 0 1 0-512Z')}
<path fill="${paints.ink}" transform="translate(128 128)" d="${outline}"/>`,
  }
  return ownOrOneColour(illustration(disc, 56), symbol(outline, 56))
}
