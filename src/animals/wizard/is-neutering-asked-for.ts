import type { AnimalTypeKey } from '~/packages/constants'

const keys: AnimalTypeKey[] = ['horse', 'insect_arachnida', 'bird', 'reptile']

/** Nobody asks whether these are neutered. */
export const isNeuteringAskedFor = (key: AnimalTypeKey) => !keys.includes(key)
