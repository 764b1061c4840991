/**
 * Holds the fixed list of vets with their languages and licences, and a helper that joins a vet's
 * names. The entries are built from shared language constants and from `licenseOf`, which puts
 * every vet in the same clinic.
 */
export interface Vet {
  id: number
  firstName: string
  lastName: string
  /** A file of pictures/. */
  picture: string
  languages: { language_code: string; name: string }[]
  license: { region: { name: string }; licenseNumber: string; clinic: { name: string } }
}

/**
 * These objects are shared by reference, so changing one at run time would change it for each vet
 * who speaks the language.
 */
const english = { language_code: 'en', name: 'English' }
const swedish = { language_code: 'sv', name: 'Svenska' }
const german = { language_code: 'de', name: 'Deutsch' }
const norwegian = { language_code: 'nb', name: 'Norsk' }
const french = { language_code: 'fr', name: 'Français' }

const licenseOf = (region: string, licenseNumber: string) => ({
  region: { name: region },
  licenseNumber,
  clinic: { name: 'Elm Street Vets' },
})

/**
 * `satisfies` checks each entry against `Vet` without widening the list to `Vet[]`. Ids run from 1
 * to 5 without repeats; a new entry needs its own.
 */
export const vets = [
  {
    id: 1,
    firstName: 'Amara',
    lastName: 'Okafor',
    picture: 'vet-amara',
    languages: [english, french],
    license: licenseOf('Ontario', '20418'),
  },
  {
    id: 2,
    firstName: 'Jonas',
    lastName: 'Lindgren',
    picture: 'vet-jonas',
    languages: [english, swedish],
    license: licenseOf('Skåne', '7731'),
  },
  {
    id: 3,
    firstName: 'Sofia',
    lastName: 'Marchetti',
    picture: 'vet-sofia',
    languages: [english, german],
    license: licenseOf('Yorkshire', '55102'),
  },
  {
    id: 4,
    firstName: 'Daniel',
    lastName: 'Whitaker',
    picture: 'vet-daniel',
    languages: [english],
    license: licenseOf('Kent', '40916'),
  },
  {
    id: 5,
    firstName: 'Ingrid',
    lastName: 'Solheim',
    picture: 'vet-ingrid',
    languages: [norwegian, english],
    license: licenseOf('Vestland', '1284'),
  },
] satisfies Vet[]

export const vetName = ({ firstName, lastName }: Pick<Vet, 'firstName' | 'lastName'>) => `${firstName} ${lastName}`
