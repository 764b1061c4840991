import { Config } from '~/packages/constants'
import type { BodyConditionResult } from './result-card'

const page = (path: string) => `${Config.WEBSITE_URL}${path}`

type Pages<Key extends string | number> = Partial<Record<Key, string>>

/** By the numbers of the markets. */
export const GUIDE_LINKS_BY_COUNTRY_ID: Record<BodyConditionResult, Pages<number>> = {
  overweight: {
    826: page('/uk/articles/obesity-in-dogs'),
    752: page('/sv/artiklar/overvikt-hos-hund'),
    246: page('/fi/artikkeleita/ylipaino-koiralla'),
    578: page('/no/artikler/overvekt-hos-hund'),
    276: page('/de/artikel/uebergewicht-beim-hund'),
    840: page('/us/articles/obesity-in-dogs-what-you-need-to-know-if-your-favorite-canine-is-overweight'),
  },
  healthy_weight: {
    826: page('/uk/articles/body-condition-scoring-bcs-for-dogs-and-cats'),
    752: page('/sv/artiklar/body-condition-score-bcs-for-hundar'),
    246: page('/fi/artikkeleita/body-condition-scoring-bcs-painontarkkailun-apuna-koirilla'),
    276: page('/de/artikel/body-condition-score-bcs-fuer-hunde-und-katzen'),
    840: page('/us/articles/body-condition-scoring-bcs-for-dogs-and-cats'),
  },
  underweight: { 752: page('/sv/artiklar/undervikt-hos-hund') },
}

export const GUIDE_LINKS_BY_LOCALE: Record<BodyConditionResult, Pages<string>> = {
  overweight: { en_CA: page('/wenlooverweight-en'), fr_CA: page('/wenlooverweight-fr') },
  healthy_weight: { en_CA: page('/wenlobcs-en'), fr_CA: page('/wenlobcs-fr') },
  underweight: { en_CA: page('/wenlounderweight-en'), fr_CA: page('/wenlounderweight-fr') },
}

/** By the pet's type. */
export const DENTAL_GUIDE_LINKS: Record<string, Pages<number>> = {
  dog: {
    826: page('/uk/articles/brushing-your-dogs-teeth-why-it-matters-and-how-to-do-it-properly'),
    752: page('/sv/artiklar/tandborstning-hund'),
    246: page('/fi/artikkeleita/harjaa-koirasi-hampaat'),
    578: page('/no/artikler/puss-katten-og-hundens-tenner'),
    276: page('/de/artikel/die-zaehne-deines-hundes-putzen-warum-es-wichtig-ist-und-wie-du-es-richtig-machst'),
  },
  cat: {
    826: page('/uk/articles/brushing-your-cats-teeth-why-its-important-and-how-to-do-it-properly'),
    752: page('/sv/artiklar/tandborstning-katt'),
    246: page('/fi/artikkeleita/harjaa-kissasi-hampaat'),
    578: page('/no/artikler/puss-katten-og-hundens-tenner'),
    276: page('/de/artikel/zaehneputzen-bei-deiner-katze-eine-schritt-fuer-schritt-anleitung'),
  },
}

const dentalShop = (animals: string) =>
  page(
    `/sv/butik/djurtyp/${animals}?Omr%C3%A5den=Mun+och+T%C3%A4nder&sort=best_seller&utm_source=app&utm_medium=health_tool&utm_campaign=dental+assessment`,
  )

export const DENTAL_SHOP_LINKS: Record<string, Pages<number>> = {
  dog: { 752: dentalShop('hund') },
  cat: { 752: dentalShop('katt') },
}

export const FOOD_LINK = page(
  '/sv/butik/varumarken/quilmar?lid=oev354tattct&utm_source=app&utm_medium=health_tool&utm_campaign=body_condition_score',
)
