/*
 * Keeps breed names for dogs, cats and horses as text, and finds them by slug or by what someone
 * types. Both ways start from breedsOf, which splits the text anew at each call; other types have
 * no list, so a search there finds nothing.
 */
import type { AnimalTypeKey } from './animal-types'
import type { Breed } from './records'

const names: Partial<Record<AnimalTypeKey, string>> = {
  dog: `Australian Shepherd, Basset Hound, Beagle, Bernese Mountain Dog, Border Collie, Boxer, Cairn Terrier,
    Cavalier King Charles Spaniel, Chihuahua, Cocker Spaniel, Dachshund, Dalmatian, Doberman, English Bulldog,
    English Springer Spaniel, Finnish Lapphund, Flat-Coated Retriever, French Bulldog, German Shepherd,
    Golden Retriever, Great Dane, Greyhound, Havanese, Jack Russell Terrier, Labradoodle, Labrador Retriever,
    Maltese, Miniature Schnauzer, Norwegian Elkhound, Papillon, Pomeranian, Poodle, Pug, Rottweiler, Samoyed,
    Shetland Sheepdog, Shih Tzu, Siberian Husky, Staffordshire Bull Terrier, Welsh Corgi, West Highland White Terrier,
    Whippet, Yorkshire Terrier`,
  cat: `Abyssinian, Bengal, Birman, British Shorthair, Burmese, Cornish Rex, Devon Rex, Domestic Longhair,
    Domestic Shorthair, Exotic Shorthair, Maine Coon, Norwegian Forest Cat, Oriental Shorthair, Persian, Ragdoll,
    Russian Blue, Scottish Fold, Siamese, Siberian, Sphynx`,
  horse: `Appaloosa, Arabian, Clydesdale, Connemara Pony, Fjord Horse, Friesian, Hanoverian, Haflinger, Icelandic Horse,
    Irish Draught, Oldenburg, Quarter Horse, Shetland Pony, Shire Horse, Standardbred, Swedish Warmblood, Thoroughbred,
    Trakehner, Welsh Pony`,
}

/**
 * Each run of other characters becomes one hyphen: 'Flat-Coated Retriever' gives
 * 'flat-coated-retriever'. A changed name therefore changes its slug.
 */
const toSlug = (name: string) => name.toLowerCase().replace(/\W+/g, '-')

const breedsOf = (type: AnimalTypeKey): Breed[] =>
  (names[type]?.split(/,\s+/) ?? []).map(name => ({ name, slug: toSlug(name) }))

const unknownBreed = { name: 'Unknown breed', slug: 'unknown' }

export const findBreed = (type: AnimalTypeKey, slug: string) =>
  [...breedsOf(type), unknownBreed].find(breed => breed.slug === slug)

const pairsOf = (text: string) => [...text].slice(1).map((letter, index) => `${text[index]}${letter}`)

/** Most pairs of neighbouring letters stand in the name too: "retreiver" finds the retrievers. */
const isLike = (name: string, search: string) => {
  // 'retreiver' has 8 pairs, 6 of them in 'golden retriever', and 6 > 4.8. A single letter has no
  // pairs, and 0 > 0 fails.
  const pairs = pairsOf(search)
  return pairs.filter(pair => name.includes(pair)).length > pairs.length * 0.6
}

/** Names with a word that begins so come first, then those that hold the text, then those that are like it. */
export const searchBreeds = (type: AnimalTypeKey, search: string, excluded: string[]) => {
  const wanted = search.trim().toLowerCase()
  const rank = ({ name }: Breed) => {
    // The space in front lets the first word count as a word start. Ranks are 0, 1 and 2, or -1
    // for no match: 'hound' is 0 for Basset Hound and 1 for Greyhound. An empty search ranks every
    // name 0.
    const found = ` ${name.toLowerCase()}`
    return [found.includes(` ${wanted}`), found.includes(wanted), isLike(found, wanted)].indexOf(true)
  }
  // The sort is stable, so equal ranks keep the order of the list; cutting to 10 has to come after
  // it.
  return breedsOf(type)
    .filter(breed => !excluded.includes(breed.slug) && rank(breed) >= 0)
    .sort((one, other) => rank(one) - rank(other))
    .slice(0, 10)
}
