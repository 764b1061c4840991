import { DE_COUNTRY_ID } from '~/packages/constants'

/** A species inside a sentence; German nouns keep their capital letter. */
export const getAnimalTypeName = (countryId: number | undefined, name: string) =>
  countryId === DE_COUNTRY_ID ? name : name.toLowerCase()
