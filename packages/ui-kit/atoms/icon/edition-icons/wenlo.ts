import { brand } from '../../pictures/brands/wenlo'
import { illustration } from '../illustration'
import { controls } from './controls'

export const editionIcons = {
  ...controls,
  Logo: illustration(brand.logo, 54),
}
