import type * as enGB from './texts/en_GB'

type Texts = typeof enGB

type Leaves<Tree> = {
  [Segment in keyof Tree & string]: Tree[Segment] extends string ? Segment : `${Segment}.${Leaves<Tree[Segment]>}`
}[keyof Tree & string]

type TextAt<Tree, Key> = Key extends keyof Tree
  ? Tree[Key]
  : Key extends `${infer Segment}.${infer Rest}`
    ? Segment extends keyof Tree
      ? TextAt<Tree[Segment], Rest>
      : never
    : never

/** Every text of the catalogs, such as "global.ok". */
export type TextKey = Leaves<Texts>

/** Values that the British text does without, but that of another language or edition needs. */
interface ValuesElsewhere {
  'features.animal_health.weight_tracker.home_card.description': 'petName'
  'features.animal_health.weight_tracker.tips.step_3': 'animalName'
  'features.home.health_check.home_section_title': 'petName'
  'features.identity.welcome_preamble': 'time'
  'features.shared_animals.remove_parent_dialog_subtitle': 'animalName'
  'global.i18n_currency': 'currency' | 'minimumFractionDigits' | 'maximumFractionDigits'
}

type Trimmed<Name> = Name extends ` ${infer Rest}` | `${infer Rest} ` ? Trimmed<Rest> : Name

type NamesIn<Text> = Text extends `${string}{{${infer Name}}}${infer Rest}`
  ? Trimmed<Name extends `${infer Value},${string}` ? Value : Name> | NamesIn<Rest>
  : never

type ValueNames = {
  [Key in TextKey]: NamesIn<TextAt<Texts, Key>> | (Key extends keyof ValuesElsewhere ? ValuesElsewhere[Key] : never)
}

/** The texts that can be shown as they are, without a value to fill in. */
export type PlainTextKey = { [Key in TextKey]: [ValueNames[Key]] extends [never] ? Key : never }[TextKey]

/** The values that a text needs: those of all its candidates when the key is one of several. */
export type TextValues<Key extends TextKey> = {
  [Name in ValueNames[Key]]: Name extends 'count' ? number : string | number
}

type Branch<Key> = Key extends `${infer Segment}.${infer Rest}` ? Segment | `${Segment}.${Branch<Rest>}` : never

/** What `useTranslation` can be bound to, such as "features.booking". */
export type KeyPrefix = Branch<TextKey>

type Below<Prefix extends string, Key = TextKey> = Key extends `${Prefix}${infer Rest}` ? Rest : never

type Arguments<Key> = [Key] extends [TextKey] ? ([ValueNames[Key]] extends [never] ? [] : [TextValues<Key>]) : []

/** Looks texts up. With a prefix such as "features.booking." it takes what follows it. */
export type TextLookup<Prefix extends string = ''> = <Key extends Below<Prefix>>(
  key: Key,
  // After a misspelt key the compiler takes all keys for possible: it shall name the key, not the values of them all.
  ...values: [Below<Prefix>] extends [Key] ? [] : Arguments<`${Prefix}${Key}`>
) => string
