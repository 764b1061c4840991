import { Config } from '~/packages/constants'
import { t } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'

/** In the insurer's edition only the pets that it insures can be chosen. The message says why another one can't. */
export const isAnimalDisabled = ({ insuranceCompany }: Pick<Animal, 'insuranceCompany'>) =>
  Config.APP_NAME === 'Orvinta' && !insuranceCompany?.name?.toLowerCase().includes('grelland')
    ? { disabledMessage: t('global.no_grelland_insurance') }
    : undefined
