/*
 * Draws the state of a search that `useInsuranceLookup` runs: that hook asks the insurer, waits
 * and opens the next screen, while this component just shows the `outcome` it returns.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Icon, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { usePartner } from '../use-partner'
import { useInsuranceLookup } from './use-insurance-lookup'

/** Says how the search for a policy goes. Nothing is to be pressed: it leads on by itself. */
export const InsuranceLookup = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.insurance_lookup' })
  // No outcome means that the insurer is still being asked. When the hook drops the lookup steps
  // after a failed request it sets none, so neither result is shown then. Success is compared with
  // `false` strictly, because a missing outcome would pass a mere negation.
  const { partnerId, outcome } = useInsuranceLookup()
  // The name is empty as long as the insurer isn't known, so the success text has to read well
  // without it.
  const insuranceName = usePartner(partnerId)?.insurance.name ?? ''

  return (
    <View testID="LookupScreen" role="alert" style={tw`flex-1 items-center justify-center gap-4 bg-main px-6 pb-14`}>
      {!outcome && (
        <>
          <LoadingSpinner size={56} />
          <Typography type="h2" text={t('loading')} textAlign="center" testID="retrieve-header" />
        </>
      )}
      {outcome?.error === false && (
        <>
          <Icon icon="SuccessIcon" size={80} />
          <Typography type="h2" text={t('success', { insuranceName })} textAlign="center" />
        </>
      )}
      {outcome?.error && (
        <>
          <Icon icon="RedWarningIcon" size={80} testID="WarningIcon" />
          <Typography type="h2" text={t('error')} textAlign="center" testID="InsuranceLookupError" />
        </>
      )}
    </View>
  )
}
