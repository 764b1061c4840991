import { useTranslation } from '~/packages/localisation'
import { goBack, HeaderTextButton } from '~/packages/navigation'

/** At the right of the payment's header. */
export const CancelPayment = () => {
  const { t } = useTranslation()
  return <HeaderTextButton testID="CancelButton" text={t('global.cancel')} onPress={() => goBack()} />
}
