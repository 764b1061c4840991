import { createHeader, lazyScreen, type RouteEntry } from '~/packages/navigation'
import { colors } from '~/packages/theme'
import type { InsuredAnimalPolicy, LookupData } from './lookup-records'

interface AtPartner {
  animalId: number
  partnerId: number
}

declare global {
  namespace ReactNavigation {
    interface RootParamList {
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
      InsuranceLookup: AtPartner & { lookupData?: LookupData; isPolicyHolder?: boolean }
      SetupBankId: AtPartner
      AuthenticateBankId: AtPartner
      EmailVerification: AtPartner & { lookupData: LookupData; isPolicyHolder?: boolean }
      PhoneVerification: AtPartner & { lookupData: LookupData }
      AnimalSelection: AtPartner & { animals: InsuredAnimalPolicy[]; fromValidation?: boolean }
      AnimalHolder: AtPartner
      SuccessfullyLinked: { animalId: number; partnerId?: number; newAnimal: boolean }
      InvitePolicyHolder: AtPartner
    }
  }
}

export const SelectInsurance = lazyScreen(
  async () => (await import('./select-insurance/select-insurance')).SelectInsurance,
)

const headerBackground = colors.main

export const LookupRoutes: RouteEntry[] = [
  {
    name: 'SelectInsurance',
    component: SelectInsurance,
    options: createHeader({ headerBackground, showBackButton: true }),
  },
]
