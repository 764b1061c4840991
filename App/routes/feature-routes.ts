import type { RouteEntry } from '~/packages/navigation'
import { AnimalsRoutes, SharedAnimalsRoutes } from '~/src/animals'
import { BookingRoutes } from '~/src/booking'
import { CasesRoutes } from '~/src/cases'
import { ConsultationRoutes } from '~/src/consultation'
import { DeveloperMenuRoutes } from '~/src/developer-menu'
import { HomeRoutes } from '~/src/home'
import { IdentityRoutes, PermissionsRoutes } from '~/src/identity'
import { LookupRoutes } from '~/src/lookup'
import { PetHealthToolsRoutes } from '~/src/pet-health-tools'
import { ServicesRoutes, TriageRoutes } from '~/src/services'

/** The screens of all features. Each name occurs once. */
export const featureRoutes: RouteEntry[] = [
  ...BookingRoutes,
  ...HomeRoutes,
  ...ConsultationRoutes,
  ...IdentityRoutes,
  ...AnimalsRoutes,
  ...CasesRoutes,
  ...TriageRoutes,
  ...SharedAnimalsRoutes,
  ...PetHealthToolsRoutes,
  ...LookupRoutes,
  ...DeveloperMenuRoutes,
  ...ServicesRoutes,
  ...PermissionsRoutes,
]
