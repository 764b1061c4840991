import type { Animal } from '~/packages/service-access'
import type { Service } from '~/src/services'

/** What stands under a pet's name. */
export type DetailsType = 'age-and-breed' | 'insurance'

export interface SelectAnimalBottomSheetParams {
  snapPoints?: (number | string)[]
  /** Without them the sheet lists the pets that the service is for. */
  animals?: Animal[]
  selectedPetId?: number
  detailsType?: DetailsType
  selectedService?: Service
}
