import { mayOpen } from '~/packages/platform/links'

/** The address of a link, unless it would run a script or reach for something else on the device. */
export const safeLink = (address = '') => (mayOpen(address.trim()) ? address.trim() : undefined)

export const safePicture = (address = '') =>
  /^(https:|data:image\/(png|jpe?g|gif|webp)[;,])/i.test(address.trim()) ? address.trim() : undefined
