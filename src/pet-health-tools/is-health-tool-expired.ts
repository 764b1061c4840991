import type { HealthToolRecord } from '~/packages/constants'

/** Whether the last result is due for renewal. */
export const isHealthToolExpired = ({ expiresAt }: Pick<HealthToolRecord, 'expiresAt'>) =>
  !!expiresAt && Date.parse(expiresAt) < Date.now()
