/*
 * Holds the organisations whose members get reductions, and shapes them for the application's
 * answers. The table is read by the membership routes, by the reductions and by the clinic page,
 * so a new entry appears in each of them without further code. An organisation is shown in the
 * language of the request, together with the services that its discounts apply to.
 */
import type { Context } from 'hono'
import { requestLanguage, wordsFor, type Words } from '../languages'
import { pictureUrl } from '../picture-url'
import { findService } from '../services/records'
import { showService } from '../services/show-service'

export interface Discount {
  serviceId: number
  /** In percent. Without it the consultations are counted. */
  percentage?: number
  /**
   * Counts when there is no percentage. With neither of the two, the limit is taken as 0 and the
   * discount gives nothing.
   */
  maxPerYear?: number
}

export interface Organisation {
  id: number
  words: Pick<Words<'title' | 'description'>, 'en' | 'fr'>
  logo: string
  /**
   * Passed on to the application as it stands. The check of a code compares with `code` alone,
   * whatever the type.
   */
  codeType: string | null
  /** The one that the service accepts, in any mix of case. */
  code: string
  /**
   * May be empty: owners can then hold the membership, but it takes nothing off a price.
   */
  discounts: Discount[]
  isHidden?: boolean
}

/** Whose members pay less in Canada. */
export const organisations: Organisation[] = [
  {
    id: 401,
    words: {
      en: { title: 'Pet Owners’ Union', description: 'For members and their household' },
      fr: { title: 'Union des propriétaires d’animaux', description: 'Pour les membres et leur foyer' },
    },
    logo: 'organisation-paw',
    codeType: null,
    code: 'PAWS-4821',
    discounts: [
      { serviceId: 1, percentage: 20 },
      { serviceId: 5, percentage: 100 },
      { serviceId: 4, maxPerYear: 4 },
    ],
  },
  {
    id: 402,
    words: {
      en: { title: 'Petersfield Riding Club', description: 'For everybody who works at the stables' },
      fr: {
        title: 'Club hippique de Petersfield',
        description: 'Pour toutes les personnes qui travaillent aux écuries',
      },
    },
    logo: 'organisation-horse',
    codeType: 'employee_id',
    code: 'E-204817',
    discounts: [{ serviceId: 1, percentage: 50 }],
  },
  {
    id: 403,
    words: {
      en: { title: 'Best in Show Club', description: 'For breeders and handlers' },
      fr: { title: 'Club des expositions canines et félines', description: 'Pour les éleveurs et les présentateurs' },
    },
    logo: 'organisation-rosette',
    codeType: 'unique_code',
    code: 'SHOW-77',
    discounts: [{ serviceId: 1, maxPerYear: 250 }],
  },
  {
    id: 404,
    words: {
      en: { title: 'Staff of the Harbour Shelter', description: 'Not open to new members' },
      fr: { title: 'Personnel du refuge du port', description: 'Fermé aux nouveaux membres' },
    },
    logo: 'organisation-paw',
    codeType: 'insurance_policy_number',
    code: 'HS-1',
    discounts: [],
    isHidden: true,
  },
]

/**
 * For example, 20 percent becomes 'percentage' with amount 20 and no limit, while `maxPerYear: 4`
 * becomes 'usage' with amount null and limit 4.
 */
const showDiscount = ({ serviceId, percentage, maxPerYear }: Discount, language: string) => {
  // An id without a service leaves `services` empty, so the rest of the organisation can still be
  // shown.
  const service = findService(serviceId)
  return {
    discount_type: percentage ? 'percentage' : 'usage',
    discount_amount: percentage ?? null,
    max_usage_per_insurance_year: maxPerYear ?? null,
    services: service ? [showService(service, language)] : [],
  }
}

/**
 * `name` stays English in every language, while `translations.title` and `description` follow the
 * request. The code is left out of the answer, since the member has to supply it.
 */
export const showOrganisation = (
  { id, words, logo, codeType, discounts, isHidden }: Organisation,
  context: Context,
) => {
  const language = requestLanguage(context)
  const { title, description } = wordsFor(words, language)
  return {
    id,
    name: words.en.title,
    type: 'membership',
    description,
    logoUrl: pictureUrl(context, logo),
    codeType,
    translations: { title },
    configuration: { display_in_quilmar: !isHidden },
    discounts: discounts.map(discount => showDiscount(discount, language)),
  }
}
