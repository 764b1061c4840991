import type { FeatureConnections } from '~/packages/navigation'
import { AnimalsSheetPages, useStepAfterWeight } from '~/src/animals'
import { CasesChains } from '~/src/cases'
import { ConsultationSheetPages } from '~/src/consultation'
import { DeveloperMenuSheetPages } from '~/src/developer-menu'
import { IdentitySheetPages, useLogout } from '~/src/identity'
import { PetHealthToolsSheetPages, usePendingHealthAssessments } from '~/src/pet-health-tools'

/** The chains that a step of another one can start by name. */
export const NavigationChains = { ...CasesChains }

/** What the navigation takes from the features, besides their screens. */
export const featureConnections: Partial<FeatureConnections> = {
  sheetPages: [
    ...ConsultationSheetPages,
    ...AnimalsSheetPages,
    ...PetHealthToolsSheetPages,
    ...DeveloperMenuSheetPages,
    ...IdentitySheetPages,
  ],
  chains: NavigationChains,
  useLogout,
  useStepAfterWeight,
  useUnseenNotifications: () => usePendingHealthAssessments().unseenNotifications,
}
