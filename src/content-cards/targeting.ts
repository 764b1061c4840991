import { isoDay } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import type { ContentCard } from './content-card'

// Each rule lets a card through that says nothing of the kind, and any card for a pet of which nothing is known.

type Card = Pick<ContentCard, 'extras'>

const DAY_MS = 24 * 60 * 60_000
const DAYS_IN_MONTH = 30
const BIRTHDAY_DAYS = '14'

/** Birth dates have no time, so days are counted on the calendar, whatever the time zone. */
const dayNumber = (date: string) => Date.parse(date.slice(0, 10)) / DAY_MS
const today = () => isoDay(new Date())

export const targetByAnimalType = ({ card: { extras }, animalType }: { card: Card; animalType?: string }) => {
  const wanted = extras?.['animal-type']
  return !animalType || !wanted || wanted === animalType
}

export const targetByAnimalBreed = ({
  card: { extras },
  animalBreedSlugs,
}: {
  card: Card
  animalBreedSlugs?: (string | undefined)[]
}) => {
  const wanted = extras?.['animal-breed']
  return !animalBreedSlugs?.length || !wanted || animalBreedSlugs.some(slug => slug?.includes(wanted))
}

interface BirthdateRule {
  card: Card
  animalBirthdate?: string | null
}

/** "6-12" is from six to twelve months. */
export const targetByAnimalAge = ({ card: { extras }, animalBirthdate }: BirthdateRule) => {
  const wanted = extras?.['animal-age']
  if (!animalBirthdate || !wanted) return true
  const [min = NaN, max = NaN] = wanted.split('-').map(Number)
  if (isNaN(min) || isNaN(max)) return true
  const months = Math.floor((dayNumber(today()) - dayNumber(animalBirthdate)) / DAYS_IN_MONTH)
  return min <= months && months <= max
}

/** On the birthday and for some days after it, also beyond the turn of the year. */
export const targetByAnimalBirthday = ({ card: { extras }, animalBirthdate }: BirthdateRule) => {
  if (!animalBirthdate || !extras?.['animal-birthday']) return true
  const limit = Number(extras['animal-birthday-limit'] ?? BIRTHDAY_DAYS)
  const now = today()
  const born = animalBirthdate.slice(0, 10)
  if (!(dayNumber(born) <= dayNumber(now))) return false
  if (born.slice(5) === now.slice(5)) return true

  const year = Number(now.slice(0, 4))
  // In most years a pet that was born on 29 February has its birthday on 1 March.
  const birthday = Date.UTC(year, Number(born.slice(5, 7)) - 1, Number(born.slice(8))) / DAY_MS
  const days = dayNumber(now) - birthday
  const daysInYear = year % 4 === 0 ? 366 : 365
  return (days < 0 ? daysInYear + days : days) <= limit
}

/** Whether a card is meant for owners of such a pet. */
export const isForAnimal = (card: Card, { animalType, birthdate, breeds }: Partial<Animal> = {}) =>
  targetByAnimalType({ card, animalType: animalType?.key }) &&
  targetByAnimalAge({ card, animalBirthdate: birthdate }) &&
  targetByAnimalBirthday({ card, animalBirthdate: birthdate }) &&
  targetByAnimalBreed({ card, animalBreedSlugs: breeds?.map(({ slug }) => slug) })
