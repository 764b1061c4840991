/*
 * Pairs the membership screens' names with components that are loaded on demand and, in the main
 * list, with their header and gesture options. The components all come from one module, reached
 * through a shared import function.
 */
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { colors } from '~/packages/theme'

/**
 * The import sits in a function so that reading this table doesn't load the screens; repeated
 * calls get the same module, since import() evaluates it once.
 */
const membershipScreens = () => import('./membership-screens')

/**
 * Shared by the screens that can simply be left again.
 */
const withBackButton = createHeader({ showBackButton: true, headerBackground: colors.main })

/** What is over can't be returned to. */
const withoutBackButton = {
  ...createHeader({ headerBackground: colors.main }),
  gestureDirection: 'vertical',
} as const

/**
 * The names are what navigate and reset are called with, so a rename has to reach those calls too.
 * DeleteMembershipDialog is a transparent modal, which keeps the screen beneath it in view.
 * AddedMembershipDetailsScreen sets gestureEnabled after the spread, so its value would win over a
 * shared one.
 */
export const MembershipRoutes: RouteEntry[] = [
  {
    name: 'MembershipsManagementScreen',
    component: lazyScreen(async () => (await membershipScreens()).MembershipsManagementScreen),
    options: withBackButton,
  },
  {
    name: 'MembershipScreen',
    component: lazyScreen(async () => (await membershipScreens()).MembershipScreen),
    options: withBackButton,
  },
  {
    name: 'DeleteMembershipDialog',
    component: lazyScreen(async () => (await membershipScreens()).DeleteMembershipDialog),
    options: { headerShown: false, presentation: 'transparentModal', animation: 'none', gestureEnabled: false },
  },
  {
    name: 'AddMembershipOrganisationScreen',
    component: lazyScreen(async () => (await membershipScreens()).AddMembershipOrganisationScreen),
    options: withBackButton,
  },
  {
    name: 'AddMembershipCodeScreen',
    component: lazyScreen(async () => (await membershipScreens()).AddMembershipCodeScreen),
    options: withBackButton,
  },
  {
    name: 'AddMembershipSelectedOrganizationScreen',
    component: lazyScreen(async () => (await membershipScreens()).AddMembershipSelectedOrganizationScreen),
    options: withoutBackButton,
  },
  {
    name: 'AddedMembershipDetailsScreen',
    component: lazyScreen(async () => (await membershipScreens()).AddedMembershipDetailsScreen),
    options: { ...withoutBackButton, gestureEnabled: false },
  },
  {
    name: 'AddMembershipPromptScreen',
    component: lazyScreen(async () => (await membershipScreens()).AddMembershipPromptScreen),
    options: withoutBackButton,
  },
]

/**
 * Kept apart from MembershipRoutes, so registering that list alone, as the tests do, leaves this
 * name unknown to the navigator.
 */
export const MembershipDialogs: RouteEntry[] = [
  {
    name: 'MembershipPreselectedPartnerCheck',
    component: lazyScreen(async () => (await membershipScreens()).MembershipPreselectedPartnerCheck),
  },
]
