import { Config } from '~/packages/constants'

const openedSchemes = ['http', 'https', 'mailto', 'tel', 'maps', 'geo', Config.APP_SCHEME.replace(/:.*/, '')]

const schemeOf = (address: string) => /^([a-z][a-z\d+.-]*):/i.exec(address)?.[1]?.toLowerCase() ?? ''

/** The address of a link, unless it would run a script or reach for something else on the device. */
export const safeLink = (address = '') =>
  openedSchemes.includes(schemeOf(address.trim())) ? address.trim() : undefined

export const safePicture = (address = '') =>
  /^(https:|data:image\/(png|jpe?g|gif|webp)[;,])/i.test(address.trim()) ? address.trim() : undefined
