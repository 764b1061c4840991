/**
 * The closed set of keys by which an animal's kind is told.
 */
export type AnimalTypeKey =
  'dog' | 'cat' | 'rabbit' | 'bird' | 'reptile' | 'rodent' | 'ferret' | 'minipig' | 'insect_arachnida' | 'horse'
