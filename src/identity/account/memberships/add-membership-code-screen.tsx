import { useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useLayoutEffect } from 'react'
import { useForm } from 'react-hook-form'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { createHeader, goBack, useBackKey, type ScreenRoute } from '~/packages/navigation'
import { colors } from '~/packages/theme'
import { StepPage } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { SimpleSuccessScreen, TextField } from '~/packages/ui-kit/molecules'
import { useOnboardingFlow } from '../../onboarding/use-onboarding-flow'
import { endOnboarding } from './end-onboarding'
import { openAboveAccount } from './open-above-account'
import { useAddMembership } from './use-add-membership'

/** Nobody leaves while the service decides about the code, nor comes back to one that it has taken. */
const useLockedWay = (isLocked: boolean) => {
  const navigation = useNavigation()
  useLayoutEffect(
    () =>
      navigation.setOptions(
        createHeader({ showBackButton: !isLocked, gestureEnabled: !isLocked, headerBackground: colors.main }),
      ),
    [navigation, isLocked],
  )
  useBackKey(useCallback(() => void (!isLocked && goBack()), [isLocked]))
}

const CODE_TYPES = ['code', 'employee_id', 'insurance_policy_number', 'unique_code'] as const

/** An organisation's code proves that the owner belongs to it. */
export const AddMembershipCodeScreen = () => {
  const { t } = useTranslation()
  const { t: tMemberships } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const { codeType, flow, canNavigateToAccountCompleted } = useRoute<ScreenRoute<'AddMembershipCodeScreen'>>().params
  const { clearIsSignUp } = useOnboardingFlow()
  const { control, handleSubmit } = useForm({ defaultValues: { identifier: '' } })
  const { step, addMembership } = useAddMembership()
  const label = tMemberships(`enter_membership_code_type_${CODE_TYPES.find(known => known === codeType) ?? 'code'}`)
  const isLocked = step === 'sending' || step === 'added'
  useLockedWay(isLocked)

  const submit = handleSubmit(addMembership)
  const skip = () => {
    clearIsSignUp()
    endOnboarding(canNavigateToAccountCompleted)
  }

  if (flow === 'simple' && isLocked)
    return (
      <SimpleSuccessScreen
        testID="VerifyCodeSuccess"
        isReady={step === 'added'}
        loadingMessage={tMemberships('verify_code_loading')}
        successMessage={tMemberships('membership_added')}
        onComplete={() => openAboveAccount({ name: 'MembershipsManagementScreen' })}
      />
    )
  return (
    <StepPage
      testID="AddMembershipCodeScreen"
      title={tMemberships('enter_membership_code')}
      text={tMemberships('enter_membership_code_subtitle')}
      buttonProps={{ testID: 'ContinueButton', text: t('global.continue'), isLoading: isLocked, onPress: submit }}
      secondButtonProps={
        flow === 'simple'
          ? undefined
          : {
              type: 'secondary',
              testID: 'SkipButton',
              text: t('features.animals.skip'),
              disabled: isLocked,
              onPress: skip,
            }
      }
    >
      <Typography type="primary" text={label} testID="IdentifierTitle" />
      <TextField
        control={control}
        name="identifier"
        testID="IdentifierInput"
        accessibilityLabel={label}
        placeholder={label}
        isRequired
        matchPattern={code => /^\S+$/.test(code)}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        returnKeyType="send"
        onSubmitEditing={() => void submit()}
      />
      {step === 'refused' && (
        <View role="alert">
          <Typography
            warning
            text={tMemberships('error_submitting_code')}
            extraStyle="mt-2"
            testID="SubmissionErrorText"
          />
        </View>
      )}
    </StepPage>
  )
}
