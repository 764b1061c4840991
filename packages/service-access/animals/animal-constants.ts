import type { AnimalTypeKey } from '~/packages/constants'

export const ANIMAL_TYPE_IDS = {
  DOG: 1,
  CAT: 2,
  RABBIT: 3,
  BIRD: 4,
  REPTILE: 5,
  RODENT: 6,
  FERRET: 7,
  MINI_PIG: 8,
  INSECT_ARACHNID: 9,
  HORSE: 10,
} as const

export const ANIMAL_TYPES_BY_ID: Record<number, AnimalTypeKey | undefined> = {
  1: 'dog',
  2: 'cat',
  3: 'rabbit',
  4: 'bird',
  5: 'reptile',
  6: 'rodent',
  7: 'ferret',
  8: 'minipig',
  9: 'insect_arachnida',
  10: 'horse',
}

export const ANIMAL_CONFIG = {
  NAME_CHARACTER_LIMIT: 50,
  /** A breed is shorter than this. */
  RACE_CHARACTER_LIMIT: 60,
  WEIGHT_GRAM_MIN: 0,
  WEIGHT_GRAM_MAX: 1_000_000,
} as const

/** The insurer that stands for "not insured", by market. */
export const NO_INSURANCE_ID: Record<number, number | undefined> = {
  752: 1,
  826: 2,
  276: 181,
  208: 162,
  578: 36,
  246: 3,
  840: 211,
}

export const AnimalGender = { FEMALE: 'f', MALE: 'm', UNKNOWN: 'u' } as const

export const AnimalAllGender = { ...AnimalGender, NEUTERED: 'y', SPAYED: 'x' } as const

/** Why the service refused a request about a pet. */
export const AnimalApiErrorCode = {
  ANIMAL_HAS_BOOKED_APPOINTMENT: 'ANIMAL_HAS_BOOKED_APPOINTMENT',
  NO_RIGHTS_TO_ACCESS: 'NO_RIGHTS_TO_ACCESS_ANIMAL',
  NAME_ALREADY_EXISTS: 'ANIMAL_WITH_THIS_NAME_ALREADY_EXISTS',
} as const
