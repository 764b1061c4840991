import { brand } from '../../pictures/brands/quilmar'
import { illustration } from '../illustration'
import { controls } from './controls'

export const editionIcons = {
  ...controls,
  Logo: illustration(brand.logo, 220, 54),
}
