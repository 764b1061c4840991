import { colors } from '~/packages/theme'
import { fetchedLater, LoadingSpinner } from '../../atoms'

/** What enlarges pictures comes with the first one. */
export const ZoomableImage = fetchedLater(
  async () => (await import('./zoomable-image')).ZoomableImage,
  <LoadingSpinner fullScreen fill={colors.white[2]} />,
)
