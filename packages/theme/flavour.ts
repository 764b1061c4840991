import { Config } from '~/packages/constants'
import type { FeatureConfiguration } from './features/feature-configuration'
import { insurerFeatures } from './features/insurer'
import { mainFeatures } from './features/main'
import { swedishFeatures } from './features/swedish'
import { telcoFeatures } from './features/telco'
import { demonstrationTheme } from './themes/demonstration'
import { insurerTheme } from './themes/insurer'
import { mainTheme } from './themes/main'
import { telcoTheme } from './themes/telco'
import type { ThemeConfig } from './themes/theme-config'

/** The ids of the editions. */
export const Flavour = {
  QUILMAR: 'quilmar',
  QUILMAR_SE: 'quilmarSE',
  GRELLAND: 'grelland',
  WENLO: 'wenlo',
  ROZOZEDOZ: 'rozozedoz',
} as const

type FlavourId = (typeof Flavour)[keyof typeof Flavour]

export const flavours: Record<FlavourId, ThemeConfig> = {
  quilmar: mainTheme,
  quilmarSE: mainTheme,
  grelland: insurerTheme,
  wenlo: telcoTheme,
  rozozedoz: demonstrationTheme,
}

const features: Record<FlavourId, FeatureConfiguration> = {
  quilmar: mainFeatures,
  quilmarSE: swedishFeatures,
  grelland: insurerFeatures,
  wenlo: telcoFeatures,
  rozozedoz: mainFeatures,
}

const isFlavour = (id: string): id is FlavourId => id in flavours

/** A build that names no edition, or an unknown one, is Quilmar's own. */
export const runningFlavour: FlavourId = isFlavour(Config.FLAVOUR) ? Config.FLAVOUR : Flavour.QUILMAR

export const featureConfigurations = features[runningFlavour]
