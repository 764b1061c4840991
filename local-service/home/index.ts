/*
 * Joins the card routes, the clinic section, the demonstration cards and the cards a test may ask
 * for into one feature.
 */
import { Hono } from 'hono'
import { belonging, type Feature } from '../feature'
import { flag, listOf, readFields, text, textRecord, wholeNumber } from '../fields'
import { cardSection } from './card-section'
import { addCard, cardRoutes } from './cards'
import { addDemonstrationCards } from './demonstration'

/**
 * A test may set created to backdate a card. Names not listed here, such as type, are ignored, so
 * these cards are Classic.
 */
const newCard = {
  title: text(),
  cardDescription: text(5000),
  picture: text(),
  url: text(5000),
  domain: text(),
  pinned: flag,
  created: wholeNumber(),
  extras: textRecord,
}

export const home: Feature = {
  routes: new Hono().route('/customer-messaging', cardRoutes),
  clinic: [cardSection],
  demonstrate: addDemonstrationCards,
  belongings: {
    cards: belonging(
      listOf(value => readFields(value, newCard, ['title'])),
      (owner, wanted) => wanted.map(card => addCard(owner, card)),
    ),
  },
}
