import Braze from '@braze/react-native-sdk'
import type { CustomerMessaging } from './types'

export type { MessagingCard } from './types'

let keys = { apiKey: '', endpoint: '' }
let knownUser: string | undefined

const initialize = () => Braze.initialize(keys.apiKey, keys.endpoint)

export const customerMessaging: CustomerMessaging = {
  start: given => {
    keys = given
    if (keys.apiKey) initialize()
  },
  changeUser: userId => {
    if (!keys.apiKey || userId === knownUser) return
    knownUser = userId
    Braze.changeUser(userId)
    // Whoever listens has asked for the cards of nobody so far.
    Braze.requestContentCardsRefresh()
  },
  logEvent: (name, properties) => {
    if (keys.apiKey) Braze.logCustomEvent(name, properties)
  },
  clearUser: () => {
    if (!keys.apiKey) return
    knownUser = undefined
    // A known user can't become nobody again; only a fresh start gives that.
    Braze.wipeData()
    Braze.enableSDK()
    initialize()
  },
  subscribe: isWanted =>
    new Promise((resolve, reject) => {
      const { OPTED_IN, UNSUBSCRIBED } = Braze.NotificationSubscriptionTypes
      Braze.setPushNotificationSubscriptionType(isWanted ? OPTED_IN : UNSUBSCRIBED, error =>
        error ? reject(new Error('The wish for messages was not taken')) : resolve(),
      )
    }),

  onCards: listener => {
    if (!keys.apiKey) return () => {}
    const subscription = Braze.addListener(Braze.Events.CONTENT_CARDS_UPDATED, ({ cards }) =>
      listener(
        cards
          // They only measure what would happen without a card: nobody may see them.
          .filter(({ isControl }) => !isControl)
          .map(card => ({ title: '', cardDescription: '', ...card })),
      ),
    )
    return () => subscription.remove()
  },
  refreshCards: () => {
    if (keys.apiKey) Braze.requestContentCardsRefresh()
  },
  logCardImpression: id => {
    if (keys.apiKey) Braze.logContentCardImpression(id)
  },
  logCardClick: id => {
    if (keys.apiKey) Braze.logContentCardClicked(id)
  },
  processCardClick: id => {
    if (keys.apiKey) Braze.processContentCardClickAction(id)
  },
}
