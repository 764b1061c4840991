import { useRoute } from '@react-navigation/native'
import { useMemo } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { StepPage } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { TextField } from '~/packages/ui-kit/molecules'
import { ErrorDialog } from '../error-dialog'
import { isAnswer } from '../is-answer'
import type { InsurancePartner } from '../lookup-records'
import { usePartner } from '../use-partner'
import { IdentityInput } from './identity-input'
import { useLookupForm } from './use-lookup-form'
import { validatePolicyNumber } from './validate-policy-number'

const useIntro = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.no_integration' })
  const { isPolicyHolder } = useRoute<ScreenRoute<'LookupForm'>>().params
  if (isPolicyHolder === undefined) return { title: t('add_policy.title'), text: t('add_policy.subtitle') }
  if (isPolicyHolder) return { title: t('policy_holder.title'), text: t('policy_holder.subtitle') }
  return { title: t('other_holder.title'), text: t('other_holder.subtitle') }
}

const PolicyForm = ({ partner }: { partner: InsurancePartner }) => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.no_integration' })
  const intro = useIntro()
  const { control, requiredFields, isLoading, isAdding, error, submit, skip } = useLookupForm(partner)
  const { policyNumberRegex } = partner
  const matchPattern = useMemo(
    () => isAnswer(policyNumberRegex ? validatePolicyNumber(policyNumberRegex) : undefined),
    [policyNumberRegex],
  )

  return (
    <>
      <StepPage
        {...intro}
        // Without its fields the form would be sent as it is.
        buttonProps={{
          testID: 'NextButton',
          text: t('button'),
          disabled: isLoading,
          isLoading: isAdding,
          onPress: submit,
        }}
        secondButtonProps={{
          type: 'tertiary',
          testID: 'SkipLookupForm',
          text: t('skip'),
          disabled: isAdding,
          onPress: skip,
        }}
      >
        {isLoading ? (
          <LoadingSpinner alignment="center" />
        ) : (
          <View style={tw`gap-4`}>
            {requiredFields.map(field => (
              <IdentityInput key={field} control={control} field={field} />
            ))}
            {!partner.hasActiveIntegration && (
              <TextField
                control={control}
                name="policyNumber"
                testID="policyNumberInput"
                title={t('policy_number_title')}
                isRequired
                matchPattern={matchPattern}
                autoCorrect={false}
                onSubmitEditing={submit}
              />
            )}
          </View>
        )}
      </StepPage>
      <ErrorDialog error={error} />
    </>
  )
}

/** What an insurer must know before the pet can be linked to a policy. */
export const LookupForm = () => {
  const partner = usePartner(useRoute<ScreenRoute<'LookupForm'>>().params.partnerId)
  return partner ? <PolicyForm partner={partner} /> : <LoadingSpinner fullScreen />
}
