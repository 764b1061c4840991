import type { MembershipPartner } from './membership-api'

const SHORTEST_SEARCH = 2

/** An empty translation is none. */
export const titleOfPartner = ({ name, translations }: MembershipPartner) => translations?.title || name

/** The organisations whose title holds the typed text. */
export const findPartners = (partners: MembershipPartner[], typed: string) =>
  typed.length < SHORTEST_SEARCH
    ? []
    : partners.filter(partner => titleOfPartner(partner).toLowerCase().includes(typed.toLowerCase()))
