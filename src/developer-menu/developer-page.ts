import { isDevelopment } from '~/packages/constants'

/** In the browser a development build opens the gallery of the kit at "/gallery". */
export const getDeveloperPage = () =>
  isDevelopment() && globalThis.location?.pathname === '/gallery' ? { routes: [{ name: 'UiGallery' }] } : undefined
