import { fetchedLater } from '~/packages/ui-kit/atoms'

/** Stands alone, so that what else the health tools hand over doesn't bring the chart's libraries along. */
export const CartesianChart = fetchedLater(async () => (await import('./cartesian-chart')).CartesianChart, null)
