import { brand } from '../../pictures/brands/grelland'
import { illustration } from '../illustration'
import { bodyConditions } from './body-conditions'
import { controls } from './controls'

export const editionIcons = {
  ...controls,
  ...bodyConditions,
  Logo: illustration(brand.logo, 220, 54),
}
