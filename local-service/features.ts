import { animals } from './animals'
import { appointments } from './appointments'
import { booking } from './booking'
import { cases } from './cases'
import { consultation } from './consultation'
import type { Feature } from './feature'
import { home } from './home'
import { identity } from './identity'
import { lookup } from './lookup'
import { petHealthTools } from './pet-health-tools'
import { push } from './push'
import { services } from './services'

/** A later feature may build its demonstration data on that of the ones before it. */
export const features: Feature[] = [
  identity,
  push,
  animals,
  services,
  appointments,
  booking,
  consultation,
  cases,
  home,
  lookup,
  petHealthTools,
]
