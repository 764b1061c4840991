/*
 * Turns a partner and an optional membership into plain rows with translated texts, plus a name,
 * description and logo for the heading. Rows for discounted services come first, then the member's
 * code and the expiry date, each only where there is one. It keeps no state, so everything is
 * worked out anew on each render.
 */
import { formatYearMonthDay, useTranslation } from '~/packages/localisation'
import type { Membership, MembershipPartner, PartnerDiscount } from './membership-api'

/** So many consultations nobody needs in a year. */
const UNLIMITED_FROM = 200

type DiscountedService = NonNullable<PartnerDiscount['services']>[number]

/**
 * A title of one character counts as missing, so "-" gives way to the next candidate and at last
 * to the name.
 */
const titleOf = ({ service_translation, proactive_title, name }: DiscountedService) =>
  [service_translation?.proactive_title, proactive_title].find(title => title && title.length > 1) ?? name ?? ''

/** What an organisation offers its members, and what is known of the owner's own membership, in rows. */
export const usePartnerDetails = (partner?: MembershipPartner, membership?: Membership) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })

  // A percentage comes before the yearly maximum: 100 reads as covered, 50 as partial. An amount
  // of 0 or none falls through to the maximum, where 200 is unlimited, 199 is shown as it is, and
  // a missing one counts as 0.
  const worthOf = ({ discount_type, discount_amount, max_usage_per_insurance_year }: PartnerDiscount) => {
    const percentage = discount_type === 'percentage' && discount_amount
    if (percentage)
      return t(percentage === 100 ? 'covered_percentage_discount_label' : 'partial_percentage_discount_label', {
        percentage,
      })
    const maxPerYear = max_usage_per_insurance_year ?? 0
    return maxPerYear >= UNLIMITED_FROM ? t('unlimited') : t('max_per_year', { maxPerYear: `${maxPerYear}` })
  }

  // The worth belongs to the discount, so all its services show the same value. A discount without
  // services gives no row.
  const details = (partner?.discounts ?? []).flatMap(discount =>
    (discount.services ?? []).map(service => ({
      id: `service-${service.id}`,
      key: titleOf(service),
      value: worthOf(discount),
    })),
  )
  if (membership?.identifier)
    details.push({ id: 'identifier', key: t('code'), value: membership.identifier.toUpperCase() })
  // The date on the membership's identifier wins over the rolling one.
  const expiryDate = membership?.membershipIdentifier?.expiryDate ?? membership?.rollingExpiryDate
  if (expiryDate) details.push({ id: 'expiry_date', key: t('expiry_date'), value: formatYearMonthDay(expiryDate) })

  // The membership's own title and logo go before the partner's. Without a partner this is
  // undefined, even if there is a membership.
  const organizationInfo = partner && {
    name: membership?.title ?? partner.translations?.title ?? partner.name,
    description: partner.description,
    logoUrl: membership?.logoUrl ?? partner.logoUrl,
  }
  return { details, organizationInfo }
}
