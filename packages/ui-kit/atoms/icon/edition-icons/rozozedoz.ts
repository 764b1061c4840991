import { brand } from '../../pictures/brands/rozozedoz'
import { badge } from '../badge'
import { shieldPlus } from '../glyphs'
import { illustration } from '../illustration'
import { controls } from './controls'

export const editionIcons = {
  ...controls,
  VetTechIcon: badge(shieldPlus),
  Logo: illustration(brand.logo, 220, 54),
}
