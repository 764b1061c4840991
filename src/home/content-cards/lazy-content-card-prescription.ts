import { fetchedLater } from '~/packages/ui-kit/atoms'

export const ContentCardPrescription = fetchedLater(
  async () => (await import('./content-card-prescription')).ContentCardPrescription,
  null,
)
