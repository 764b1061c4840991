/*
 * Holds the animal types and genders with their names in seven languages, and builds the objects
 * that present them in one language. The type list is the base: its keys form the type that the
 * word table is built on, and its ids label the gender table. The functions take a language and
 * read their words through wordsFor.
 */
import { wordsFor, type Words } from '../languages'

/**
 * Ids must run from 1 without gaps in the order of the list, because showAnimalType works the id
 * out from the position: rabbit at index 2 gets 3. A new type belongs at the end, with a name in
 * each language below.
 */
export const animalTypes = [
  { id: 1, key: 'dog' },
  { id: 2, key: 'cat' },
  { id: 3, key: 'rabbit' },
  { id: 4, key: 'bird' },
  { id: 5, key: 'reptile' },
  { id: 6, key: 'rodent' },
  { id: 7, key: 'ferret' },
  { id: 8, key: 'minipig' },
  { id: 9, key: 'insect_arachnida' },
  { id: 10, key: 'horse' },
] as const

export type AnimalTypeKey = (typeof animalTypes)[number]['key']

const typeNames: Words<AnimalTypeKey> = {
  en: {
    dog: 'Dog',
    cat: 'Cat',
    rabbit: 'Rabbit',
    bird: 'Bird',
    reptile: 'Reptile',
    rodent: 'Rodent',
    ferret: 'Ferret',
    minipig: 'Mini pig',
    insect_arachnida: 'Insect or spider',
    horse: 'Horse',
  },
  da: {
    dog: 'Hund',
    cat: 'Kat',
    rabbit: 'Kanin',
    bird: 'Fugl',
    reptile: 'Krybdyr',
    rodent: 'Gnaver',
    ferret: 'Ilder',
    minipig: 'Minigris',
    insect_arachnida: 'Insekt eller edderkop',
    horse: 'Hest',
  },
  de: {
    dog: 'Hund',
    cat: 'Katze',
    rabbit: 'Kaninchen',
    bird: 'Vogel',
    reptile: 'Reptil',
    rodent: 'Nagetier',
    ferret: 'Frettchen',
    minipig: 'Minischwein',
    insect_arachnida: 'Insekt oder Spinne',
    horse: 'Pferd',
  },
  fi: {
    dog: 'Koira',
    cat: 'Kissa',
    rabbit: 'Kani',
    bird: 'Lintu',
    reptile: 'Matelija',
    rodent: 'Jyrsijä',
    ferret: 'Fretti',
    minipig: 'Minipossu',
    insect_arachnida: 'Hyönteinen tai hämähäkki',
    horse: 'Hevonen',
  },
  fr: {
    dog: 'Chien',
    cat: 'Chat',
    rabbit: 'Lapin',
    bird: 'Oiseau',
    reptile: 'Reptile',
    rodent: 'Rongeur',
    ferret: 'Furet',
    minipig: 'Cochon nain',
    insect_arachnida: 'Insecte ou araignée',
    horse: 'Cheval',
  },
  nb: {
    dog: 'Hund',
    cat: 'Katt',
    rabbit: 'Kanin',
    bird: 'Fugl',
    reptile: 'Reptil',
    rodent: 'Gnager',
    ferret: 'Ilder',
    minipig: 'Minigris',
    insect_arachnida: 'Insekt eller edderkopp',
    horse: 'Hest',
  },
  sv: {
    dog: 'Hund',
    cat: 'Katt',
    rabbit: 'Kanin',
    bird: 'Fågel',
    reptile: 'Reptil',
    rodent: 'Gnagare',
    ferret: 'Iller',
    minipig: 'Minigris',
    insect_arachnida: 'Insekt eller spindel',
    horse: 'Häst',
  },
}

/** "y" and "x" are a neutered male and female. */
export const genders = ['f', 'm', 'x', 'y', 'u'] as const

const genderNames: Words<(typeof genders)[number]> = {
  en: { f: 'Female', m: 'Male', x: 'Female, spayed', y: 'Male, neutered', u: 'Unknown' },
  da: { f: 'Hun', m: 'Han', x: 'Hun, steriliseret', y: 'Han, kastreret', u: 'Ukendt' },
  de: { f: 'Weiblich', m: 'Männlich', x: 'Weiblich, kastriert', y: 'Männlich, kastriert', u: 'Unbekannt' },
  fi: { f: 'Naaras', m: 'Uros', x: 'Naaras, steriloitu', y: 'Uros, kastroitu', u: 'Ei tiedossa' },
  fr: { f: 'Femelle', m: 'Mâle', x: 'Femelle stérilisée', y: 'Mâle castré', u: 'Inconnu' },
  nb: { f: 'Hunn', m: 'Hann', x: 'Hunn, sterilisert', y: 'Hann, kastrert', u: 'Ukjent' },
  sv: { f: 'Hona', m: 'Hane', x: 'Hona, kastrerad', y: 'Hane, kastrerad', u: 'Okänt' },
}

/**
 * A key missing from the list would get id 0, as findIndex gives -1; the parameter's type keeps
 * that out.
 */
export const showAnimalType = (key: AnimalTypeKey, language: string) => ({
  id: animalTypes.findIndex(type => type.key === key) + 1,
  key,
  name: wordsFor(typeNames, language)[key],
})

/**
 * Accepts any string: 'x' in 'de' gives 'Weiblich, kastriert', and a value outside the table gives
 * an empty name. The wider type on names makes such a lookup possible.
 */
export const showGender = (gender: string, language: string) => {
  const names: Record<string, string> = wordsFor(genderNames, language)
  return { value: gender, name: names[gender] ?? '' }
}

/** From the type's id, or "all", to the genders that the owner chooses from. Whether it is neutered is asked apart. */
export const genderTable = (language: string) => {
  // Ten ids and 'all' make eleven entries with the same three words; x and y are left out.
  // Object.fromEntries turns the ids into string keys.
  const { f, m, u } = wordsFor(genderNames, language)
  return Object.fromEntries([...animalTypes.map(({ id }) => id), 'all'].map(type => [type, { f, m, u }]))
}
