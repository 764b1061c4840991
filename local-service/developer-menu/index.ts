import { Hono } from 'hono'
import { makeTimeFor } from '../booking/free-times'
import { signedIn, type SignedIn } from '../owners'
import { generatedAnimalRoutes } from './generated-animals'
import { generatedUserRoutes } from './generated-users'

/** What developers ask for from the application's own menu. Only staging answers here. */
export const developerRoutes = new Hono()
  .route('/', generatedUserRoutes)
  .route('/developer/generate-animal', generatedAnimalRoutes)
  .route(
    '/developer/seed-availability',
    new Hono<SignedIn>().use(signedIn).get('/', async context => {
      await makeTimeFor(context)
      return context.json({ data: null })
    }),
  )
