import { LookupRoutes } from '~/src/lookup'

/** Whether owners can choose an insurer: nothing leads to a list that isn't there. */
export const canSelectInsurance = () => LookupRoutes.some(({ name }) => name === 'SelectInsurance')
