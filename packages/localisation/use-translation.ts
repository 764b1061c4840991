import { useMemo } from 'react'
import i18n from './i18n'
import { useShownCatalog } from './shown-catalog'
import type { KeyPrefix, TextLookup } from './text-keys'
import { lookUp, type Values } from './text-lookup'

interface Translation<Prefix extends string> {
  t: TextLookup<Prefix>
  i18n: typeof i18n
}

interface UseTranslation {
  (): Translation<''>
  <Prefix extends KeyPrefix>(options: { keyPrefix: Prefix }): Translation<`${Prefix}.`>
}

/**
 * The text lookup for a component, which is drawn again when the texts change. With
 * `{ keyPrefix: 'features.booking' }` the keys are those below that branch.
 */
export const useTranslation = (({ keyPrefix }: { keyPrefix?: string } = {}) => {
  const catalog = useShownCatalog()
  const t = useMemo(() => {
    const prefix = keyPrefix ? `${keyPrefix}.` : ''
    return (key: string, values?: Values) => lookUp(catalog, prefix + key, values)
  }, [catalog, keyPrefix])
  return { t, i18n }
}) as UseTranslation
