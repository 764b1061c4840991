import { useTranslation } from '~/packages/localisation'

/** What the policy holder does, one step after the other. */
export const useBankId = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.authenticate_bankid' })
  return { stepsData: ([1, 2, 3] as const).map(id => ({ id, title: `${id}`, text: t(`step${id}`) })) }
}
