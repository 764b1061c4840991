import type { PathConfigMap } from '@react-navigation/native'

const withAnimalId = { animalId: Number }

/**
 * The screens that a link can open, by their paths. Parameters stay texts unless they are turned into numbers here.
 * Phones are told of these paths when the application is built.
 */
export const pathTable: PathConfigMap<ReactNavigation.RootParamList> = {
  AnimalParentsScreen: { path: 'animals/:animalId(\\d+)/parents', parse: withAnimalId },
  TabNavigator: { screens: { Home: 'home', Account: 'account' } },
  ServiceDetailsScreen: { path: 'services/:serviceId(\\d+)/:countryId(\\d+)', parse: { serviceId: Number } },
  CaseDetails: { path: 'appointments/:appointmentId(\\d+)', parse: { appointmentId: Number, caseId: Number } },
  CaseAppointmentDetails: { path: 'appointments/:appointmentId(\\d+)/details', parse: { appointmentId: Number } },
  InvitationReceivedScreen: ':countryCode/invitecode/:inviteCode',
  CountryList: 'countrypicker',
  SeeAllSpecialOffersScreen: 'all-special-offers',
  SeeAllVetTipsScreen: 'all-vet-tips',
  SeeAllHealthChecksScreen: 'all-health-checks',
  AnimalOverviewScreen: { path: 'animal/:animalId(\\d+)', parse: withAnimalId },
  CheckinFlowDeeplink: 'check-in',
  MembershipPreselectedPartnerCheck: { path: 'add-membership/:partnerId(\\d+)', parse: { partnerId: Number } },
  SeeAllHealthToolsScreen: { path: 'animals/:animalId(\\d+)/all-health-tools', parse: withAnimalId },
}
