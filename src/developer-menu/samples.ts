import { Config } from '~/packages/constants'
import { serviceOrigin } from '~/packages/platform/service-origin'

/** Where samples lead. */
export const SAMPLE_PAGE_URL = Config.WEBSITE_URL

const contentHost = serviceOrigin('https://content.quilmar.example')

/** A picture of the service's content host. Those for cards are 1000 by 320. */
export const samplePictureUrl = (
  name:
    | 'card-food'
    | 'card-new-pet'
    | 'card-summer'
    | 'card-teeth'
    | 'card-ticks'
    | 'card-weight'
    | 'card-winter'
    | 'food-dog',
) => `${contentHost}/pictures/${name}.png`
