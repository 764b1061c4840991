import { Config } from '~/packages/constants'
import type { FeatureConfiguration } from './features/feature-configuration'
import { grellandFeatures } from './features/grelland'
import { quilmarFeatures } from './features/quilmar'
import { quilmarSEFeatures } from './features/quilmarSE'
import { wenloFeatures } from './features/wenlo'
import { grellandTheme } from './themes/grelland'
import { quilmarTheme } from './themes/quilmar'
import { rozozedozTheme } from './themes/rozozedoz'
import { wenloTheme } from './themes/wenlo'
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
  quilmar: quilmarTheme,
  quilmarSE: quilmarTheme,
  grelland: grellandTheme,
  wenlo: wenloTheme,
  rozozedoz: rozozedozTheme,
}

const features: Record<FlavourId, FeatureConfiguration> = {
  quilmar: quilmarFeatures,
  quilmarSE: quilmarSEFeatures,
  grelland: grellandFeatures,
  wenlo: wenloFeatures,
  rozozedoz: quilmarFeatures,
}

const isFlavour = (id: string): id is FlavourId => id in flavours

/** A build that names no edition, or an unknown one, is Quilmar's own. */
export const runningFlavour: FlavourId = isFlavour(Config.FLAVOUR) ? Config.FLAVOUR : Flavour.QUILMAR

export const featureConfigurations = features[runningFlavour]
