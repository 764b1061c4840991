/*
 * Drives the hook through a navigator opened by `openWith` and checks which route stands last once
 * its function has run. `goOnWith` sets the configuration and the owner, opens the hook, stores an
 * invitation if one is given and then goes on; it returns the last route and the partner id left
 * in the store. The table covers the choice by flow and pets, the last test the invitation.
 */
import { createMockAnimal, fakeService } from '~/packages/service-access/fixtures'
import { featureConfigurations } from '~/packages/theme'
import { setPreselectedPartnerId } from '../onboarding/onboarding-flow-slice'
import { knownOwner, openRoutes, openWith } from '../sign-in-fixture'
import { usePrePermissionsNavigation } from './use-pre-permissions-navigation'

const others = ['AccountCompletedScreen', 'AddMembershipPromptScreen', 'AddMembershipSelectedOrganizationScreen']

const goOnWith = async (pets: number | undefined, flow: 'flow_1' | 'flow_2' | 'flow_3', partnerId?: number) => {
  jest.replaceProperty(featureConfigurations, 'onboardingFlow', flow)
  jest.replaceProperty(featureConfigurations, 'membershipsOnboardingEnabledMarkets', [826])
  fakeService(knownOwner)
  const animals = pets === undefined ? undefined : Array.from({ length: pets }, () => createMockAnimal())
  const { run, store } = openWith(() => usePrePermissionsNavigation({ animals }), { others })
  // Has a `run` of its own before the one that navigates, so that the hook has rendered with the
  // new id by then. Without a `partnerId` nothing is dispatched.
  await run(() => Promise.resolve(partnerId && store.dispatch(setPreselectedPartnerId(partnerId))))
  await run(({ navigateToNextScreen }) => Promise.resolve(navigateToNextScreen()))
  return { next: openRoutes()?.at(-1), partnerId: store.getState().onboardingFlow.preselectedPartnerId }
}

afterEach(() => jest.restoreAllMocks())

test.each([
  ['without pets', 0, 'flow_1', 'AccountCompletedScreen'],
  ['with a pet', 1, 'flow_1', 'TabNavigator'],
  ['whose pets are unknown', undefined, 'flow_1', 'TabNavigator'],
  ['of the telecom firm', 0, 'flow_2', 'AddMembershipPromptScreen'],
  ['of the insurer', 0, 'flow_3', 'TabNavigator'],
] as const)('an owner %s goes on', async (_name, pets, flow, next) => {
  expect((await goOnWith(pets, flow)).next).toBe(next)
})

test('the organisation that invited the owner comes first, once', async () => {
  expect(await goOnWith(0, 'flow_2', 5)).toEqual({ next: 'AddMembershipSelectedOrganizationScreen', partnerId: null })
})
