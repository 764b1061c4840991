/** One kind of consultation that can be booked, as a market offers it for a kind of pet. */
export interface Service {
  id: number
  /** The same in all markets: "veterinary", "prescription_drugs"… */
  key: string
  name: string
  title: string
  slug: string
  /** In full, for the service's own page. */
  description: string
  /** Short, for a card. */
  mobileDescription: string
  proactive_title: string
  service_translation: { proactive_title: string }
  /** The first one is highlighted. */
  order: number
  /** "video", "form"… */
  channel: string
  /** The vet nurses' queue can take it, so that no time need be chosen. */
  isQueueable?: boolean
  public: number
  showOnWeb: number
  size: number
}

export interface Discount {
  /** "promo-code" for a code that the owner typed. */
  type: string
  description: string
  discountAmount: number
}

/** What a service costs for one pet, in the currency's main unit. */
export interface ServicePrice {
  /** What the owner pays: with tax, after discounts. */
  amount: number
  /** With tax, before discounts. */
  grossPrice: number
  /** Without tax, before discounts. */
  netPrice: number
  discountAmount: number
  priceType: string
  tax: number
  /** 0.2 for 20 %. */
  taxRate: number
  /** Here a rate is 20 for 20 %. */
  taxes: { description: string; taxRate: number; taxAmount: number }[]
  discounts: Discount[] | null
  discardedDiscounts: { type: string; discardedReason: string; description: string }[]
  currency: {
    id: number
    currency: string
    /** ISO 4217. */
    currency_code: string
    currency_symbol: string
    /** In percent. */
    tax: number
    created_at: string
    updated_at: string
  }
}

/** What a service costs at least. One that has no price comes without an amount. */
export type LowestPrice = Omit<ServicePrice, 'amount'> & { amount?: number }
