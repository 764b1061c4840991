import {
  DE_COUNTRY_ID,
  DK_COUNTRY_ID,
  FI_COUNTRY_ID,
  NO_COUNTRY_ID,
  SE_COUNTRY_ID,
  UK_COUNTRY_ID,
  US_COUNTRY_ID,
  type AnimalTypeKey,
} from '~/packages/constants'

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
  [ANIMAL_TYPE_IDS.DOG]: 'dog',
  [ANIMAL_TYPE_IDS.CAT]: 'cat',
  [ANIMAL_TYPE_IDS.RABBIT]: 'rabbit',
  [ANIMAL_TYPE_IDS.BIRD]: 'bird',
  [ANIMAL_TYPE_IDS.REPTILE]: 'reptile',
  [ANIMAL_TYPE_IDS.RODENT]: 'rodent',
  [ANIMAL_TYPE_IDS.FERRET]: 'ferret',
  [ANIMAL_TYPE_IDS.MINI_PIG]: 'minipig',
  [ANIMAL_TYPE_IDS.INSECT_ARACHNID]: 'insect_arachnida',
  [ANIMAL_TYPE_IDS.HORSE]: 'horse',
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
  [SE_COUNTRY_ID]: 1,
  [UK_COUNTRY_ID]: 2,
  [DE_COUNTRY_ID]: 181,
  [DK_COUNTRY_ID]: 162,
  [NO_COUNTRY_ID]: 36,
  [FI_COUNTRY_ID]: 3,
  [US_COUNTRY_ID]: 211,
}

export const AnimalGender = { FEMALE: 'f', MALE: 'm', UNKNOWN: 'u' } as const

export const AnimalAllGender = { ...AnimalGender, NEUTERED: 'y', SPAYED: 'x' } as const

/** Why the service refused a request about a pet. */
export const AnimalApiErrorCode = {
  ANIMAL_HAS_BOOKED_APPOINTMENT: 'ANIMAL_HAS_BOOKED_APPOINTMENT',
  NO_RIGHTS_TO_ACCESS: 'NO_RIGHTS_TO_ACCESS_ANIMAL',
  NAME_ALREADY_EXISTS: 'ANIMAL_WITH_THIS_NAME_ALREADY_EXISTS',
} as const
