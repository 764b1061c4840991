/** What the service shows an owner: an offer, a tip, a hint. */
export interface MessagingCard {
  id: string
  type: 'Classic' | 'Captioned' | 'ImageOnly'
  title: string
  cardDescription: string
  image?: string
  url?: string
  /** The text of the link. */
  domain?: string
  pinned: boolean
  /** When the card was made. A later time is newer. */
  created: number | string
  /** What was set on the card besides: for whom it is, where it stands, how it looks. */
  extras?: Record<string, string>
}

export interface CustomerMessaging {
  start(keys: { apiKey: string; endpoint: string }): void
  changeUser(userId: string): void
  logEvent(name: string, properties?: Record<string, string | number | boolean>): void
  /** At sign-out: the next owner of the device is nobody yet. */
  clearUser(): void
  /** Whether the owner wants its messages on their devices. */
  subscribe(isWanted: boolean): Promise<void>

  /** Tells all cards of the owner whenever they have arrived. Returns the function that ends it. */
  onCards(listener: (cards: MessagingCard[]) => void): () => void
  /** Asks for the cards anew. Whoever listens gets them. */
  refreshCards(): void
  logCardImpression(id: string): void
  logCardClick(id: string): void
  /** Does what a press on the card does, as it was set in the service. */
  processCardClick(id: string): void
}
