import type { Animal } from '../animals/records'
import { wordsFor } from '../languages'
import { promoCodeWords } from './promo-code-words'
import type { Service } from './records'

interface Currency {
  id: number
  currency: string
  currency_code: string
  currency_symbol: string
  /** In percent. */
  tax: number
  /** How many of them buy what one pound does. */
  perPound: number
}

const pound = { id: 1, currency: 'Pound sterling', currency_code: 'GBP', currency_symbol: '£', tax: 20, perPound: 1 }

const currencies: Record<number, Currency | undefined> = {
  124: { id: 2, currency: 'Canadian dollar', currency_code: 'CAD', currency_symbol: '$', tax: 13, perPound: 2 },
  208: { id: 3, currency: 'Danish krone', currency_code: 'DKK', currency_symbol: 'kr', tax: 25, perPound: 9 },
  246: { id: 4, currency: 'Euro', currency_code: 'EUR', currency_symbol: '€', tax: 25, perPound: 1 },
  276: { id: 4, currency: 'Euro', currency_code: 'EUR', currency_symbol: '€', tax: 19, perPound: 1 },
  578: { id: 5, currency: 'Norwegian krone', currency_code: 'NOK', currency_symbol: 'kr', tax: 25, perPound: 14 },
  752: { id: 6, currency: 'Swedish krona', currency_code: 'SEK', currency_symbol: 'kr', tax: 25, perPound: 14 },
  826: pound,
  840: { id: 7, currency: 'US dollar', currency_code: 'USD', currency_symbol: '$', tax: 0, perPound: 1.5 },
}

export const findCurrency = (countryId: number) => currencies[countryId] ?? pound

/** Markets whose prices are named without tax: discounts are taken off before it is added. */
const addedTaxes: Record<number, string | undefined> = { 124: 'HST', 840: 'Sales tax' }

/** By the code that the owner types, in any mix of case. */
const promoCodes: Record<string, { share: number; name: 'half' | 'free' } | undefined> = {
  HALF: { share: 0.5, name: 'half' },
  FREE: { share: 1, name: 'free' },
}

const inCents = (amount: number) => Math.round(amount * 100) / 100

/** A part of the price that the owner doesn't pay. */
export interface Reduction {
  type: string
  description: string
  share: number
}

interface Asked {
  service: Service
  countryId: number
  animal: Pick<Animal, 'insuranceCompany'>
  /** What the owner's memberships take off. */
  asMember?: Reduction[]
  promoCode?: string
  /** Of the owner, who reads what a code takes off. */
  language?: string
}

/**
 * What a consultation costs for this pet: an insurer that works with us covers it, organisations and codes take their
 * shares off.
 */
export const priceOf = ({ service, countryId, animal, asMember = [], promoCode, language = '' }: Asked) => {
  const { perPound, ...currency } = findCurrency(countryId)
  const addedTax = addedTaxes[countryId]
  const netPrice = inCents(service.price * perPound)
  const taxRate = currency.tax / 100
  const grossPrice = inCents(netPrice * (1 + taxRate))
  const namedPrice = addedTax ? netPrice : grossPrice

  const code = promoCode && promoCodes[promoCode.trim().toUpperCase()]
  const words = wordsFor(promoCodeWords, language)
  const insurer = animal.insuranceCompany
  const reductions: Reduction[] = [
    ...(insurer?.hasActiveIntegration ? [{ type: 'insurance', description: insurer.name, share: 1 }] : []),
    ...asMember,
    ...(code ? [{ type: 'promo-code', description: words[code.name], share: code.share }] : []),
  ]
  let left = namedPrice
  const discounts = reductions.map(({ share, ...discount }) => {
    const discountAmount = Math.min(left, inCents(namedPrice * share))
    left = inCents(left - discountAmount)
    return { ...discount, discountAmount }
  })
  const amount = addedTax ? inCents(left * (1 + taxRate)) : left
  const tax = inCents(amount - amount / (1 + taxRate))
  return {
    amount,
    grossPrice,
    netPrice,
    discountAmount: inCents(namedPrice - left),
    priceType: 'normal',
    tax,
    taxRate,
    taxes: taxRate > 0 ? [{ description: addedTax ?? 'VAT', taxRate: currency.tax, taxAmount: tax }] : [],
    discounts: discounts.length > 0 ? discounts : null,
    discardedDiscounts:
      promoCode && !code ? [{ type: 'promo-code', discardedReason: words.wrong, description: promoCode }] : [],
    currency: { ...currency, created_at: '2020-01-01T00:00:00Z', updated_at: '2020-01-01T00:00:00Z' },
  }
}
