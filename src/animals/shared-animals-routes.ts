import type { RouteEntry } from '~/packages/navigation'
import type { PetParent } from '~/packages/service-access'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      AnimalParentsScreen: { animalId: number; parents?: PetParent[] }
      AnimalMultipleParentsScreen: { animalId: number }
      AnimalInviteParentScreen: { animalId: number }
      InvitationReceivedScreen: { countryCode: string; inviteCode: string }
    }
  }
}

export const SharedAnimalsRoutes: RouteEntry[] = []
