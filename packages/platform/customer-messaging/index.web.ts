import { onSent } from '../clinic-channel'
import { record } from '../development-record'
import { openOutside } from '../links'
import { localService } from '../local-service'
import { networkFetch } from '../network-fetch'
import type { CustomerMessaging, MessagingCard } from './types'

export type { MessagingCard } from './types'

let user: string | undefined
let latest: MessagingCard[] = []
const listeners = new Set<(cards: MessagingCard[]) => void>()

const fetchCards = async (asking: string) => {
  const answer = await networkFetch(`${localService}/customer-messaging/${asking}/cards`)
  if (!answer.ok) return
  const { cards } = (await answer.json()) as { cards: MessagingCard[] }
  if (asking !== user) return // meanwhile the owner has signed out
  latest = cards
  listeners.forEach(listener => listener(cards))
}

let isWatching = false

/** As on a phone, cards that don't arrive are no failure: those that are shown stay. */
const refreshCards = () => {
  if (!user || listeners.size === 0) return
  void fetchCards(user).catch(() => {})
  // The clinic page changes cards while the application is open.
  if (!isWatching) onSent(sent => 'cardsOf' in sent && sent.cardsOf === user && refreshCards())
  isWatching = true
}

export const customerMessaging: CustomerMessaging = {
  start: () => {},
  changeUser: userId => {
    record('customerMessaging', { userId })
    if (userId === user) return
    user = userId
    refreshCards()
  },
  logEvent: (name, properties) => record('customerMessaging', { name, properties }),
  clearUser: () => {
    record('customerMessaging', { userId: null })
    user = undefined
    latest = []
  },
  subscribe: isWanted => {
    record('customerMessaging', { isWanted })
    return Promise.resolve()
  },

  onCards: listener => {
    listeners.add(listener)
    return () => void listeners.delete(listener)
  },
  refreshCards,
  logCardImpression: card => record('customerMessaging', { impression: card }),
  logCardClick: card => record('customerMessaging', { click: card }),
  processCardClick: card => {
    record('customerMessaging', { clickAction: card })
    void openOutside(latest.find(({ id }) => id === card)?.url ?? '')
  },
}
