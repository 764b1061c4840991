import { isoDay } from '~/packages/localisation'

interface Described {
  animalName?: string
  signedAt?: string | null
}

/** "Journal-Rex-2024-03-05.pdf": what is unknown is left out. */
export const journalFileName = ({ animalName, signedAt }: Described) =>
  `${['Journal', animalName, signedAt && isoDay(new Date(signedAt))].filter(Boolean).join('-')}.pdf`
