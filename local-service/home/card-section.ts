/*
 * Describes the part of the clinic page that sends cards to an owner's Home and removes them
 * again. Sending finds the owner, merges three sources of extras and hands the result to addCard.
 * The rows are read from the same cards table, and each row's button carries the card's id back to
 * the remove operation.
 */
import { findOwners } from '../clinic/key'
import {
  choiceField,
  longField,
  operation,
  ownerField,
  required,
  sent,
  textField,
  tickField,
  type ClinicSection,
} from '../clinic/section'
import { email } from '../demonstration-sign-in'
import { text, textRecord } from '../fields'
import { notFound } from '../refusal'
import { addCard, cards, removeCard } from './cards'

/**
 * The first text is stored as the card's feed-type, the second is shown to people. The rows use
 * the same pairs to get from the stored value back to its label.
 */
const feeds = [
  ['special-offers', 'Special offers'],
  ['vet-tips', 'Vet tips'],
  ['health-check', 'Health checks'],
] as const

const pictures = [
  ['card-ticks', 'Tick collar'],
  ['card-food', 'Food'],
  ['card-winter', 'Winter'],
  ['card-summer', 'Summer'],
  ['card-teeth', 'Teeth'],
  ['card-new-pet', 'New pet'],
  ['card-weight', 'Weight'],
  ['', 'None'],
] as const

/** Whom the card is for, where it stands and how it looks: each with a text that would do. */
const furtherExtras = `priority:
animal-type:
animal-breed:
animal-age:
animal-birthday:
animal-birthday-limit:
image-align:
campaign-badge-left:
campaign-badge-right:
disclaimer-text:
author-text:
use-on-click-behaviour:
card-override:
background-color:
title-color:
body-color:`

/** "animal-type: dog" on a line of its own. A name without a value counts as not written. */
const readLines = (lines: string) =>
  Object.fromEntries(
    [...lines.matchAll(/^([\w-]+):[^\S\n]*(\S.*)$/gm)].map(([, name = '', value = '']) => [name, value.trim()]),
  )

export const cardSection: ClinicSection = {
  title: 'Cards on Home',
  hint: 'Offers, tips and health checks. They appear at once.',
  operations: [
    operation({
      name: 'card',
      label: 'Send',
      fields: {
        to: required(ownerField('To', { value: email })),
        feed: choiceField('Kind', feeds),
        title: required(textField('Title', { value: 'Free delivery this weekend' })),
        cardDescription: textField('Text', { value: 'On all food that our vets recommend.' }),
        picture: choiceField('Picture', pictures),
        url: textField('Link', { value: 'https://www.quilmar.example/offers' }),
        domain: textField('Text of the button', { placeholder: 'as built' }),
        pinned: tickField('Pinned'),
        lines: longField('More, such as “animal-type: dog”', { value: furtherExtras }),
        extras: sent(textRecord),
      },
      // What the rest pattern leaves in card, such as the title, the link and the pinned tick,
      // goes to addCard unchanged.
      run: async ({ to, feed, lines = '', extras, picture, ...card }) => {
        // Only the first owner found receives the card, even when the search gives several.
        const [owner] = await findOwners(to)
        if (!owner) throw notFound('owner')
        // Later extras win: a written line "feed-type: vet-tips" replaces the chosen kind, and
        // extras sent as a record replace both. The names offered in the form have no values, so
        // they add nothing until somebody fills them in. The picture "None" has an empty value,
        // which becomes undefined.
        const added = addCard(owner, {
          ...card,
          picture: picture || undefined,
          extras: { ...(feed && { 'feed-type': feed }), ...readLines(lines), ...extras },
        })
        return { id: added.id, note: 'Sent.' }
      },
    }),
    operation({
      name: 'remove-card',
      label: 'Remove',
      isForRows: true,
      fields: { id: required(sent(text())) },
      run: ({ id }) => {
        // removeCard gives nothing for an unknown id, so pressing the button for a card that is
        // already gone ends in a refusal.
        if (!removeCard(id)) throw notFound('card')
      },
    }),
  ],
  // toReversed works on a copy, so the table keeps its order while the latest added card is listed
  // first. A card with an unknown or absent feed-type has no detail.
  rows: () =>
    cards.toReversed().map(({ id, ownerId, title, extras }) => ({
      title,
      detail: feeds.find(([feed]) => feed === extras['feed-type'])?.[1],
      ownerId,
      buttons: [{ operation: 'remove-card', values: { id } }],
    })),
}
