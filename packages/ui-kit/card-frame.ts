import { featureConfigurations } from '~/packages/theme'

const isBordered = featureConfigurations.ui.cardWrapper.frame === 'border'

/** The corners of all that stands on the ground as a box of its own. */
export const CARD_CORNERS = isBordered ? 'rounded-md' : 'rounded-lg'

/** The edge of the edition's cards: a border or a soft shadow, never both. */
export const CARD_FRAME = `${CARD_CORNERS} ${
  isBordered
    ? 'border border-black-5'
    : 'elevation-3 shadow-radius-1 shadow-shade-m shadow-offset-0/1 shadow-opacity-40'
}`

interface ListFrame {
  withBackground: boolean
  withBorder: boolean
  /** Lifts the list as the edition's cards are, in place of a border. */
  withShadow: boolean
}

/** A list that stands there like a card. */
export const listFrame = ({ withBackground, withBorder, withShadow }: ListFrame) =>
  `${withBackground ? 'bg-light' : ''} ${
    withShadow ? CARD_FRAME : `${CARD_CORNERS} ${withBorder ? 'border border-black-5' : ''}`
  }`
