import { useMemo } from 'react'
import { useColumnWidth } from '~/packages/ui-kit'

export const SPACING_BETWEEN_CARDS = 16
const EDGE_PADDING = 20

/** Where the cards of a carousel stand. The first and the last keep to the margins of the screen, the others to its middle. */
export const measureCards = (width: number) => {
  const cardWidth = 0.85 * width
  const centerOffset = (width - cardWidth) / 2
  return {
    cardWidth,
    /** From one card to the next. */
    fullCardWidth: cardWidth + SPACING_BETWEEN_CARDS,
    centerOffset,
    /** Where the list rests at its first card; as far from its end it rests at the last. */
    edgeCorrectionOffset: centerOffset - EDGE_PADDING,
  }
}

export type CardMeasures = ReturnType<typeof measureCards>

export const useCardMeasures = () => {
  const width = useColumnWidth()
  return useMemo(() => measureCards(width), [width])
}
