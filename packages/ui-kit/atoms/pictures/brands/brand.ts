import type { Drawing, Paints } from '../drawings/drawing'

/** What makes an edition recognisable. */
export interface Brand {
  /** The sign alone, on a grid of 100. */
  sign: (colour: string) => string
  /** Sign and name, light, for a dark ground. */
  logo: Drawing
  /** The same for the top of the first screen. */
  welcomeLogo: Drawing
  /** What stands between them and the title. */
  welcomeScene: Drawing
  welcomeGround: keyof Pick<Paints, 'ink' | 'cut'>
}
