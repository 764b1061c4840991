/*
 * Assembles the per-feature modules into the single frCA object typed as Translations. Each import
 * lands either at the top level or under features, and the property names come from the import
 * names through shorthand. Renaming an export therefore also renames its translation key.
 */
import type { Translations } from '../translations'
import { animal_health } from './animal-health'
import { animals } from './animals'
import { appointments } from './appointments'
import { booking } from './booking'
import { cases } from './cases'
import { checkin_flow } from './checkin-flow'
import { consultation as featureConsultation } from './consultation'
import { home } from './home'
import { identity } from './identity'
import { lookup } from './lookup'
import { partner_lookup } from './partner-lookup'
import { services } from './services'
import {
  account,
  animal,
  components,
  consultation,
  content_cards,
  flavour_anchor,
  global,
  globals,
  login,
  shop,
  ui,
  utilities,
} from './shared'
import { shared_animals } from './shared-animals'
import { triage } from './triage'

/**
 * Two different groups are called consultation: the top-level one comes from shared, while
 * features.consultation comes from its own module, hence the featureConsultation alias that keeps
 * the imports from clashing. Being exported by shared doesn't imply the top level: account,
 * animal, login and shop sit under features.
 */
export const frCA: Translations = {
  components,
  consultation,
  content_cards,
  features: {
    account,
    animal,
    animal_health,
    animals,
    appointments,
    booking,
    cases,
    checkin_flow,
    consultation: featureConsultation,
    home,
    identity,
    login,
    lookup,
    partner_lookup,
    services,
    shared_animals,
    shop,
    triage,
  },
  flavour_anchor,
  global,
  globals,
  ui,
  utilities,
}
