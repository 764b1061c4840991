import { Hono } from 'hono'
import { findAnimalOf } from '../animals/animals'
import type { Feature } from '../feature'
import { pathNumber } from '../fields'
import { signedIn, type SignedIn } from '../owners'

/** What is known of a pet and each of its tools. The application has no screen for any of them yet. */
const toolsOf = (_animalId: number) => ({})

const animalHealthRoutes = new Hono<SignedIn>()
  .use(signedIn)
  .get('/:id/tools', context => context.json(toolsOf(findAnimalOf(context.get('owner'), pathNumber(context, 'id')).id)))

export const petHealthTools: Feature = { routes: new Hono().route('/api/v2/animal-health', animalHealthRoutes) }
