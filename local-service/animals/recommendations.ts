import { Hono } from 'hono'
import { pathNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { pictureUrl } from '../picture-url'
import { findAnimalOf } from './animals'

/** What is offered for a pet. There is food for dogs and cats alone. */
export const recommendationRoutes = new Hono<SignedIn>().use(signedIn).get('/animals/:id/all-cards', context => {
  const { type } = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
  const { origin } = new URL(context.req.url)
  const link = (path: string) => ({ url: `${origin}/web/www.quilmar.example/${path}` })
  const food = { ...link(`food/${type}`), imageUrl: pictureUrl(context, `food-${type}`), discount: '-20%' }
  return context.json({
    cards: {
      ...((type === 'dog' || type === 'cat') && { food }),
      offer: link('offers'),
      articles: link('articles'),
    },
  })
})
