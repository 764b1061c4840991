/*
 * Checks that both names hold more than blanks and, where `setError` is given, puts a translated
 * message on the field that fails.
 */
import { t } from '~/packages/localisation'

export interface Names {
  firstName: string
  lastName: string
}

interface Validated extends Partial<Names> {
  setError?: (field: keyof Names, error: { type: string; message: string }) => void
}

const required = {
  firstName: 'features.account.first_name_required',
  lastName: 'features.account.last_name_required',
} as const

/** A name of blanks is none. */
export const validateNamesOnContinue = ({ setError, ...names }: Validated) => {
  // A name that is undefined, empty or `'  '` counts as missing.
  const missing = (['firstName', 'lastName'] as const).filter(field => !names[field]?.trim())
  for (const field of missing) setError?.(field, { type: 'manual', message: t(required[field]) })
  return missing.length === 0
}
