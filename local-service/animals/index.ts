/*
 * Joins the parts about animals into one Feature: routes, a channel, a clinic section,
 * demonstration animals and the reading of animals described from outside.
 */
import { Hono } from 'hono'
import { belonging, type Feature } from '../feature'
import { flag, listOf, oneOf, readFields, text } from '../fields'
import { findOwnerOfRequest } from '../owners'
import { nextId } from '../tables'
import { animalTypes } from './animal-types'
import { addAnimal, animalFields, animalRoutes, hasAnimal } from './animals'
import { addDemonstrationAnimals } from './demonstration'
import { petsSection } from './pets-section'
import { recommendationRoutes } from './recommendations'
import { sharedAnimalRoutes } from './shared-animals'

/**
 * The type must be one of the keys in animalTypes, while the insurer comes as a bare name and
 * becomes an object further down.
 */
const newAnimal = {
  ...animalFields,
  type: oneOf(animalTypes.map(({ key }) => key)),
  /** Of the files in pictures/, without its ending. */
  picture: text(),
  insurer: text(),
  policyNumber: text(),
  /** The insurer is connected, unless it is said that it isn't. */
  hasActiveIntegration: flag,
}

/**
 * Hono tries routes in the order they are registered, so shared animals come before the others on
 * the same path. In belongings a name is required; 'dog' stands before the spread, so a given type
 * replaces it, and without an insurer insuranceCompany is null.
 */
export const animals: Feature = {
  routes: new Hono()
    .route('/api/v2/animals', sharedAnimalRoutes)
    .route('/api/v2/animals', animalRoutes)
    .route('/api/v2/animal-cases/check-ins', recommendationRoutes),
  channels: {
    // "queue.status" with `{ queueStatus }`
    'private-app.animal.': async (context, id) => {
      // A request without a known owner gives false, as the owner is needed to look for the
      // animal.
      const owner = await findOwnerOfRequest(context)
      return owner !== undefined && hasAnimal(owner, id)
    },
  },
  clinic: [petsSection],
  demonstrate: addDemonstrationAnimals,
  belongings: {
    animals: belonging(
      listOf(animal => readFields(animal, newAnimal, ['name'])),
      (owner, wanted) =>
        wanted.map(({ insurer, hasActiveIntegration = true, ...animal }) =>
          addAnimal(owner, {
            type: 'dog',
            ...animal,
            insuranceCompany: insurer ? { id: nextId(), name: insurer, hasActiveIntegration } : null,
          }),
        ),
    ),
  },
}
