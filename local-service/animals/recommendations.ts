import { Hono, type Context } from 'hono'
import { pathNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'
import { pictureUrl } from '../picture-url'
import { findAnimalOf } from './animals'
import type { Animal } from './records'

/** What is offered for a pet. There is food for dogs and cats alone. */
export const showRecommendations = ({ type }: Pick<Animal, 'type'>, context: Context) => {
  const { origin } = new URL(context.req.url)
  const link = (path: string) => ({ url: `${origin}/web/www.quilmar.example/${path}` })
  const food = { ...link(`food/${type}`), imageUrl: pictureUrl(context, `food-${type}`), discount: '-20%' }
  return {
    ...((type === 'dog' || type === 'cat') && { food }),
    offer: link('offers'),
    articles: link('articles'),
  }
}

export const recommendationRoutes = new Hono<SignedIn>().use(signedIn).get('/animals/:id/all-cards', context => {
  const animal = findAnimalOf(context.get('owner'), pathNumber(context, 'id'))
  return context.json({ cards: showRecommendations(animal, context) })
})
