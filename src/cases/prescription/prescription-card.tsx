/*
 * Turns the text keys of a prescription card into texts and sets its colours for the shared
 * content card.
 */
import { textOrItsKey } from '~/packages/localisation'
import { ContentCardPrescription } from '~/src/content-cards'
import type { PrescriptionData } from '../case-advice'

/**
 * Both `meta` and the card in it can be missing, so each needs its own `NonNullable`.
 */
type Card = NonNullable<NonNullable<PrescriptionData['meta']>['prescriptionCard']>

/** Where the owner gets what was prescribed. */
export const PrescriptionCard = ({ card }: { card: Card }) => (
  <ContentCardPrescription
    card={{
      ...card,
      title: textOrItsKey(card.title),
      cardDescription: card.cardDescription && textOrItsKey(card.cardDescription),
      domain: card.domain && textOrItsKey(card.domain),
      twBackgroundColor: 'bg-attention-solid',
      twTitleColor: 'text-black-1',
      twBodyColor: 'text-black-1',
    }}
  />
)
