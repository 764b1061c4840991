import { hasDataProperty } from '~/packages/service-access'

/** What the service says of a refusal. */
export const messageOfRefusal = (error: unknown) => {
  const { message } = Object(hasDataProperty(error) && error.data) as { message?: unknown }
  return typeof message === 'string' && message ? message : undefined
}
