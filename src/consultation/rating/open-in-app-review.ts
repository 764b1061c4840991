import { Sentry } from '~/packages/monitoring'
import { inAppReview } from '~/packages/platform/in-app-review'

/** Asks a contented owner for a review in the shop, where the phone offers that. */
export const openInAppReview = async () => {
  try {
    if (await inAppReview.isAvailable()) await inAppReview.request()
  } catch (error) {
    Sentry.captureException(error, { extra: { error: 'Failed to open in app review' } })
    throw error
  }
}

const BEST_SCORE = 5

/** Nobody waits for it, and a failure is reported already. */
export const askForReview = (csatScore: number | null) => {
  if (csatScore === BEST_SCORE) openInAppReview().catch(() => {})
}
