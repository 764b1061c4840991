export interface CurrencyOptions {
  /** The ISO 4217 code. */
  currency?: string
  minimumFractionDigits?: number
  maximumFractionDigits?: number
}

/** An amount with its currency, or a plain number when the code is none. */
export const formatCurrency = (amount: number, locale: string, { currency = '', ...digits }: CurrencyOptions) => {
  const style = /^[a-z]{3}$/i.test(currency) ? ({ style: 'currency', currency } as const) : {}
  return new Intl.NumberFormat(locale, { ...digits, ...style }).format(amount)
}
