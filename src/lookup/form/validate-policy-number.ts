import { Sentry } from '~/packages/monitoring'

/** The insurer's own pattern decides. One that can't be read must keep nobody from adding a policy. */
export const validatePolicyNumber = (pattern: string) => {
  try {
    const numbers = new RegExp(pattern)
    return (value: string) => numbers.test(value)
  } catch (error) {
    Sentry.captureException(error)
    return () => true
  }
}
