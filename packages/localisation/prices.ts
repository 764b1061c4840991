import { formatCurrency } from './currency'
import i18n from './i18n'
import { localeOf, type AvailableLanguages } from './languages'

/** An amount with the currency's usual number of decimals. */
export const formatWithCurrency = (
  amount: number,
  { currencyCode, lang = i18n.language }: { currencyCode?: string; lang?: AvailableLanguages },
) => formatCurrency(amount, localeOf(lang), { currency: currencyCode })

/** A price as the application shows it: "£199", but "£199.50". */
export const removeDecimalFromPriceIfNeeded = ({ price, currencyCode }: { price: number; currencyCode?: string }) => {
  const decimals = Number.isInteger(price) ? 0 : 2
  return i18n.t('global.i18n_currency', {
    value: price,
    currency: currencyCode ?? '',
    minimumFractionDigits: decimals,
    maximumFractionDigits: decimals,
  })
}
