/*
 * Gives an owner a fixed set of cards for Home, covering each of the three kinds. Their place in
 * the list decides their age, so they seem to have arrived on successive days. Each goes through
 * addCard, as a card sent by hand does.
 */
import type { Owner } from '../owners'
import { addCard, receiverOf, type NewCard } from './cards'

const DAY_S = 24 * 60 * 60

const shop = 'https://www.quilmar.example'

/** The newest first. */
const shown: NewCard[] = [
  {
    title: '15% off tick collars',
    cardDescription: 'Protects dogs for up to eight months.',
    picture: 'card-ticks',
    url: `${shop}/offers/tick-collars`,
    extras: { 'feed-type': 'special-offers', 'image-align': 'right', 'animal-type': 'dog' },
  },
  {
    title: 'Shampoo for itchy skin',
    cardDescription: 'With oats and aloe, chosen by our vets.',
    picture: 'shampoo',
    url: `${shop}/offers/shampoo`,
    domain: 'See the shampoo',
    extras: {
      'feed-type': 'special-offers',
      'campaign-badge-left': '-20%',
      'disclaimer-text': 'As long as stocks last.',
    },
  },
  {
    title: 'Free delivery on food',
    cardDescription: 'Developed by our vets.',
    picture: 'card-food',
    url: `${shop}/offers/food`,
    extras: { 'feed-type': 'special-offers', 'image-align': 'right' },
  },
  {
    title: 'Winter walks: how to protect your pet’s paws',
    cardDescription: 'Salt and ice dry them out. Five habits that help, from the first frost on.',
    picture: 'card-winter',
    url: `${shop}/advice/winter`,
    extras: { 'feed-type': 'vet-tips', 'author-text': 'Dr Amara Okafor' },
  },
  {
    title: 'The first weeks with a new pet',
    cardDescription: 'What it needs on the first evening, and what can wait.',
    picture: 'card-new-pet',
    url: `${shop}/advice/new-pet`,
    extras: { 'feed-type': 'vet-tips' },
  },
  {
    title: 'Are the teeth healthy?',
    cardDescription: 'Three signs that you can see at home.',
    picture: 'card-teeth',
    url: `${shop}/advice/teeth`,
    extras: { 'feed-type': 'health-check' },
  },
]

export const addDemonstrationCards = (owner: Owner) => {
  // addCard files a card under the first account with the same address. Without this check, every
  // further account of that address would put the whole set there once more.
  if (receiverOf(owner) !== owner) return
  const now = Math.floor(Date.now() / 1000)
  // The index serves as the age in days: the first card is from now, and the third gets now - 2 *
  // 86400, or 172800 seconds earlier. This created value replaces the current time that addCard
  // would set.
  shown.forEach((card, daysAgo) => addCard(owner, { ...card, created: now - daysAgo * DAY_S }))
}
