import type { FeatureConnections } from '~/packages/navigation'
import { AnimalsSheetPages, useStepAfterWeight } from '~/src/animals'
import { CasesChains } from '~/src/cases'
import { ConsultationSheetPages } from '~/src/consultation'
import { DeveloperMenuSheetPages } from '~/src/developer-menu'
import { IdentitySheetPages, useLogout } from '~/src/identity'
import { PetHealthToolsSheetPages, usePendingHealthAssessments } from '~/src/pet-health-tools'

/** What the navigation takes from the features, besides their screens. */
export const featureConnections: Partial<FeatureConnections> = {
  sheetPages: [
    ...ConsultationSheetPages,
    ...AnimalsSheetPages,
    ...PetHealthToolsSheetPages,
    ...DeveloperMenuSheetPages,
    ...IdentitySheetPages,
  ],
  chains: { ...CasesChains },
  useLogout,
  useStepAfterWeight,
  useUnseenNotifications: () => usePendingHealthAssessments().unseenNotifications,
}
