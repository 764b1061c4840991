import { brand } from '../../pictures/brands/wenlo'
import { pawHole } from '../../pictures/drawings/paw'
import { badge } from '../badge'
import * as glyphs from '../glyphs'
import { gradient } from '../gradient'
import { illustration } from '../illustration'
import { symbol } from '../symbol'
import { bodyConditions } from './body-conditions'
import { controls } from './controls'

export const editionIcons = {
  ...controls,
  ...bodyConditions,
  GradientPaw: gradient('18 22 64 60', pawHole, 24),
  SpeedIcon: symbol(glyphs.speedometer),
  VetTechIcon: badge(glyphs.shieldPlus),
  Logo: illustration(brand.logo, 54),
}
