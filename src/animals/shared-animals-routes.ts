import i18n from '~/packages/localisation'
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import type { PetParent } from '~/packages/service-access'
import { colors } from '~/packages/theme'
import { fetchedLater } from '~/packages/ui-kit/atoms'
import { animalNameTitle } from './components/animal-name-title'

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

const AnimalParentsScreen = lazyScreen(
  async () => (await import('./sharing/animal-parents-screen')).AnimalParentsScreen,
)
const AnimalMultipleParentsScreen = lazyScreen(
  async () => (await import('./sharing/animal-multiple-parents-screen')).AnimalMultipleParentsScreen,
)
const AnimalInviteParentScreen = lazyScreen(
  async () => (await import('./sharing/animal-invite-parent-screen')).AnimalInviteParentScreen,
)
const InvitationReceivedScreen = lazyScreen(
  async () => (await import('./sharing/invitation-received-screen')).InvitationReceivedScreen,
)

/** For the screens of other features; their code comes when they are first drawn. */
export const InvitePetParentButton = fetchedLater(
  async () => (await import('./sharing/invite-pet-parent-button')).InvitePetParentButton,
  null,
)
export const PetParentsSection = fetchedLater(
  async () => (await import('./sharing/pet-parents-section')).PetParentsSection,
  null,
)

const step = createHeader({ showBackButton: true, headerBackground: colors.main })

export const SharedAnimalsRoutes: RouteEntry[] = [
  {
    name: 'AnimalParentsScreen',
    component: AnimalParentsScreen,
    options: ({ route }) => ({
      ...createHeader({ showBackButton: true }),
      headerTitle: animalNameTitle(route.params, animalName =>
        i18n.t('features.shared_animals.animal_parents_title', { animalName }),
      ),
    }),
  },
  { name: 'AnimalMultipleParentsScreen', component: AnimalMultipleParentsScreen, options: step },
  { name: 'AnimalInviteParentScreen', component: AnimalInviteParentScreen, options: step },
  { name: 'InvitationReceivedScreen', component: InvitationReceivedScreen, options: createHeader({}) },
]
