import { featureConfigurations } from '~/packages/theme'

const { countrySelectEnabled, welcomeScreen } = featureConfigurations

const layouts = {
  type_1: { textAlign: 'auto', background: 'picture', logoSize: 'logo-96' },
  type_2: { textAlign: 'center', background: 'picture', logoSize: 'logo-196-150' },
  type_3: { textAlign: 'center', background: 'color', logoSize: 'logo-150' },
} as const

/** A window lower than this has less room for logo and title. */
export const LOW_WINDOW = 550

/** How the welcome screen of this edition is laid out. */
export const ScreenConfig = {
  ...layouts[welcomeScreen.type],
  invertTitleColors: welcomeScreen.backgroundTone === 'dark',
  countrySelectEnabled,
}
