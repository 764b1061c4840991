/*
 * Gives an owner three ready-made animals by calling addAnimal for each, with fewer details from
 * one to the next.
 */
import type { Owner } from '../owners'
import { addAnimal } from './animals'

/** A dog, a cat, and a rabbit that lacks its details. */
export const addDemonstrationAnimals = (owner: Owner) => {
  // The insurance is added for an owner with countryId 840; for others the spread of false adds
  // nothing. Gender 'y' is a neutered male.
  addAnimal(owner, {
    name: 'Biscuit',
    type: 'dog',
    race: 'Labrador Retriever',
    breeds: [{ name: 'Labrador Retriever', slug: 'labrador-retriever' }],
    color: 'Golden',
    birthdate: '2019-05-14',
    weightInGrams: 29_400,
    gender: 'y',
    picture: 'dog-golden',
    familyVet: 'Elm Street Vets',
    ...(owner.user.countryId === 840 && {
      insuranceCompany: { id: 226, name: 'Grelland', hasActiveIntegration: true },
      policyNumber: 'GR-204518',
    }),
  })
  addAnimal(owner, {
    name: 'Mittens',
    type: 'cat',
    race: 'Domestic Shorthair',
    breeds: [{ name: 'Domestic Shorthair', slug: 'domestic-shorthair' }],
    birthdate: '2021-09-02',
    weightInGrams: 4100,
    gender: 'x',
    picture: 'cat-grey',
  })
  addAnimal(owner, { name: 'Clover', type: 'rabbit' })
}
