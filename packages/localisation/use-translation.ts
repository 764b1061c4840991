import { useTranslation as useFacility } from 'react-i18next'
import i18n from './i18n'
import type { KeyPrefix, TextLookup } from './text-keys'

/**
 * The text lookup for a component, which is drawn again when the language changes. With
 * `{ keyPrefix: 'features.booking' }` the keys are those below that branch.
 */
export const useTranslation = <Prefix extends KeyPrefix | '' = ''>({ keyPrefix }: { keyPrefix?: Prefix } = {}) => {
  const { t } = useFacility(undefined, { keyPrefix })
  return { t: t as unknown as TextLookup<Prefix extends '' ? '' : `${Prefix}.`>, i18n }
}
