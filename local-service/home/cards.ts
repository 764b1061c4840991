import { createHash } from 'node:crypto'
import { Hono } from 'hono'
import { findOwnerByEmail, owners, type Owner } from '../owners'
import { pictureUrl } from '../picture-url'
import { sendToPages } from '../push/pages'
import { createTable, nextId } from '../tables'

interface Card {
  id: string
  ownerId: number
  type: 'Classic' | 'Captioned' | 'ImageOnly'
  title: string
  cardDescription: string
  /** The name of a file in pictures/. */
  picture?: string
  url?: string
  domain?: string
  pinned: boolean
  /** In seconds, as the messaging service counts. */
  created: number
  extras: Record<string, string>
}

export const cards = createTable<Card>()

/** Customer messaging knows owners by this alone. */
const userOf = ({ user }: Owner) => createHash('md5').update(user.email.toLowerCase().trim()).digest('hex')

/** One for each address: the demonstration owner has an account in every market. */
export const receiverOf = (owner: Owner) => findOwnerByEmail(owner.user.email) ?? owner

const tell = (ownerId: number) => {
  const owner = owners.find(({ user }) => user.id === ownerId)
  if (owner) sendToPages({ cardsOf: userOf(owner) })
}

export type NewCard = Pick<Card, 'title'> & Partial<Omit<Card, 'id' | 'ownerId'>>

export const addCard = (owner: Owner, { type = 'Classic', cardDescription = '', pinned = false, ...card }: NewCard) => {
  const { id: ownerId } = receiverOf(owner).user
  const created = Math.floor(Date.now() / 1000)
  const added: Card = { created, extras: {}, ...card, id: String(nextId()), ownerId, type, cardDescription, pinned }
  cards.push(added)
  tell(ownerId)
  return added
}

export const removeCard = (id: string) => {
  const position = cards.findIndex(card => card.id === id)
  const [removed] = position >= 0 ? cards.splice(position, 1) : []
  if (removed) tell(removed.ownerId)
  return removed
}

/** The messaging service is not ours: it asks for no token. */
export const cardRoutes = new Hono().get('/:user/cards', context => {
  const owner = owners.find(known => userOf(known) === context.req.param('user'))
  const own = cards.filter(({ ownerId }) => owner && ownerId === receiverOf(owner).user.id)
  return context.json({
    cards: own.map(({ ownerId: _, picture, ...card }) => ({
      ...card,
      image: picture && pictureUrl(context, picture),
    })),
  })
})
