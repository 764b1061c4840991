import type { ParamsToCome, RouteEntry } from '~/packages/navigation'

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Lookup: undefined
      SelectInsurance: ParamsToCome
      LookupForm: ParamsToCome
      PartnerLookupForm: undefined
      InsuranceLookup: ParamsToCome
      SetupBankId: { animalId: number; partnerId: number }
      AuthenticateBankId: { animalId: number; partnerId: number }
      EmailVerification: ParamsToCome
      PhoneVerification: ParamsToCome
      AnimalSelection: ParamsToCome
      AnimalHolder: ParamsToCome
      SuccessfullyLinked: ParamsToCome
      InvitePolicyHolder: ParamsToCome
    }
  }
}

export const LookupRoutes: RouteEntry[] = []
