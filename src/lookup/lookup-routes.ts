/*
 * Declares which params the lookup screens take, loads their modules on demand and lists them with
 * their header options for the navigator. A step is described in three places that have to agree:
 * its name and params in `RootParamList`, its lazy component, and its entry in `LookupRoutes`.
 * `openLookup` reads the same list at run time to find out whether a step exists. Two further
 * components are exported for rendering outside the list.
 */
import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { colors } from '~/packages/theme'
import { fetchedLater } from '~/packages/ui-kit/atoms'
import { endsValidation } from './ends-validation'
import type { InsuredAnimalPolicy, LookupData } from './lookup-records'

/**
 * The pair that most steps hand on unchanged; `leadOn` passes it along as `pet` when it opens
 * `AnimalHolder` or `AnimalSelection`.
 */
interface AtPartner {
  animalId: number
  partnerId: number
}

/**
 * Merges into React Navigation's global param list, so params that don't fit a screen are found
 * when types are checked, in any file that navigates.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /**
       * Takes no params because the insurer is that of the edition: `useLookup` falls back to
       * `Config.PARTNER_ID`.
       */
      Lookup: undefined
      SelectInsurance: {
        animalId: number
        /** Where the owner came from. */
        source?: 'animal-overview' | 'insure-animal' | 'insurance-validation' | 'insurance-lookup'
        isNewAnimal?: boolean
      }
      /** Without `isPolicyHolder` the owner was not asked yet whose policy it is. */
      LookupForm: AtPartner & { isPolicyHolder?: boolean }
      PartnerLookupForm: undefined
      /**
       * `useInsuranceLookup` has `lookupData` among the dependencies of the callback that asks the
       * insurer. A new object in these params therefore makes a new callback, even if its contents
       * are equal.
       */
      InsuranceLookup: AtPartner & { lookupData?: LookupData; isPolicyHolder?: boolean }
      SetupBankId: AtPartner
      AuthenticateBankId: AtPartner
      EmailVerification: AtPartner & { lookupData: LookupData; isPolicyHolder?: boolean }
      PhoneVerification: AtPartner & { lookupData: LookupData }
      /**
       * `leadOn` opens this step just for a list with at least one policy. An empty or absent list
       * counts as already linked and leads to `AnimalCreatedScreen`.
       */
      AnimalSelection: AtPartner & { animals: InsuredAnimalPolicy[]; fromValidation?: boolean }
      AnimalHolder: AtPartner
      SuccessfullyLinked: { animalId: number; partnerId?: number; newAnimal: boolean }
      InvitePolicyHolder: AtPartner
    }
  }
}

/**
 * The wrapper goes round the lazy component, so `endsValidation` is loaded together with the
 * routes while the screen's own module still waits.
 */
const SelectInsurance = endsValidation(
  lazyScreen(async () => (await import('./select-insurance/select-insurance')).SelectInsurance),
)
/**
 * The import stands inside the function, so listing the route doesn't load the module. A static
 * import of the same screen in this file would undo that.
 */
const LookupForm = lazyScreen(async () => (await import('./form/lookup-form')).LookupForm)
const EmailVerification = lazyScreen(async () => (await import('./verification/email-verification')).EmailVerification)
const PhoneVerification = lazyScreen(async () => (await import('./verification/phone-verification')).PhoneVerification)
const InsuranceLookup = lazyScreen(async () => (await import('./lookup-run/insurance-lookup')).InsuranceLookup)
const SetupBankId = lazyScreen(async () => (await import('./bank-id/setup-bank-id')).SetupBankId)
const AuthenticateBankId = lazyScreen(async () => (await import('./bank-id/authenticate-bank-id')).AuthenticateBankId)
const LookupScreen = lazyScreen(async () => (await import('./partner-sync/lookup-screen')).LookupScreen)
const PartnerLookupForm = lazyScreen(async () => (await import('./partner-sync/partner-lookup-form')).PartnerLookupForm)
const AnimalSelection = endsValidation(
  lazyScreen(async () => (await import('./linking/animal-selection')).AnimalSelection),
)
const SuccessfullyLinked = lazyScreen(async () => (await import('./linking/successfully-linked')).SuccessfullyLinked)
const AnimalHolder = lazyScreen(async () => (await import('./policy-holder/animal-holder')).AnimalHolder)
const InvitePolicyHolder = lazyScreen(
  async () => (await import('./policy-holder/invite-policy-holder')).InvitePolicyHolder,
)

export const ResyncAnimals = fetchedLater(
  async () => (await import('./partner-sync/resync-animals')).ResyncAnimals,
  null,
)
/**
 * For code that gets the dialog through this module. `LookupScreen` and `PartnerLookupForm` import
 * it directly and so carry it in their own modules.
 */
export const PartnerLookup = fetchedLater(
  async () => (await import('./partner-sync/partner-lookup')).PartnerLookup,
  null,
)

const headerBackground = colors.main
/**
 * Shared by the steps whose header names `SelectInsurance` as the screen to go back to, whatever
 * lies directly below them. A change here reaches all of them.
 */
const backToInsurers = createHeader({
  headerBackground,
  showBackButton: true,
  goBackScreen: { name: 'SelectInsurance', navigateFromState: true },
})

/**
 * `openLookup` searches these names. If an entry is removed, it opens `AnimalOverviewScreen`
 * instead of failing, so a missing step shows up as a different destination and not as an error.
 */
export const LookupRoutes: RouteEntry[] = [
  { name: 'Lookup', component: LookupScreen, options: { headerShown: false, gestureEnabled: false } },
  {
    name: 'SelectInsurance',
    component: SelectInsurance,
    options: createHeader({ headerBackground, showBackButton: true }),
  },
  { name: 'LookupForm', component: LookupForm, options: backToInsurers },
  { name: 'PartnerLookupForm', component: PartnerLookupForm, options: createHeader({ headerBackground }) },
  { name: 'InsuranceLookup', component: InsuranceLookup, options: createHeader({ headerBackground }) },
  { name: 'SetupBankId', component: SetupBankId, options: backToInsurers },
  { name: 'AuthenticateBankId', component: AuthenticateBankId, options: backToInsurers },
  { name: 'EmailVerification', component: EmailVerification, options: backToInsurers },
  { name: 'PhoneVerification', component: PhoneVerification, options: backToInsurers },
  {
    name: 'AnimalSelection',
    component: AnimalSelection,
    options: createHeader({ headerBackground, showBackButton: true, popBack: true }),
  },
  { name: 'AnimalHolder', component: AnimalHolder, options: backToInsurers },
  {
    name: 'SuccessfullyLinked',
    component: SuccessfullyLinked,
    options: createHeader({ headerBackground, gestureEnabled: false }),
  },
  {
    name: 'InvitePolicyHolder',
    component: InvitePolicyHolder,
    options: createHeader({
      headerBackground,
      showBackButton: true,
      goBackScreen: { name: 'AnimalHolder', navigateFromState: true },
    }),
  },
]
