import { useRef } from 'react'
import { View, type TextInput } from 'react-native'
import { cutText, useTranslation } from '~/packages/localisation'
import { useUser } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper, StepIntro } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { TextField } from '~/packages/ui-kit/molecules'
import { StepFooter } from './step-footer'
import { StepHeader } from './step-header'
import { UpdateUserErrorDialog } from './update-user-error-dialog'
import { useAccountCompletion } from './use-account-completion'
import type { Names } from './validate-names'

const NAME_LENGTH = 50

const nameField = {
  isRequired: true,
  modifyValue: (text: string) => cutText(text, NAME_LENGTH),
  autoCapitalize: 'words',
  autoCorrect: false,
} as const

export const AccountCompletionScreen = () => {
  const { user, isLoading } = useUser()
  if (isLoading && !user.uuid) return <LoadingSpinner fullScreen withFadeAnimation />
  return <NamesForm firstName={user.firstName} lastName={user.lastName} />
}

const NamesForm = (known: Partial<Names>) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity' })
  const { control, editMode, updateError, isSaving, hasFailed, canContinue, submit } = useAccountCompletion(known)
  const lastNameInput = useRef<TextInput>(null)

  return (
    <>
      <ScrollableShadedWrapper
        isLoading={isSaving}
        hasFailed={hasFailed}
        scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
        header={<StepHeader backButtonTestID="AccountCompletionScreenBackButton" />}
        footer={
          <StepFooter
            testID="ContinueButton"
            iconTestID="AccountCompletionRightArrowIcon"
            editMode={editMode}
            disabled={!canContinue}
            onPress={submit}
          />
        }
      >
        <View style={tw`gap-6 px-6`}>
          <StepIntro title={t('account_completion_title')} text={t('account_completion_caption')} />
          <TextField
            {...nameField}
            control={control}
            name="firstName"
            testID="FirstNameInput"
            title={t('first_name')}
            autoFocus={!known.firstName}
            autoComplete="given-name"
            textContentType="givenName"
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => lastNameInput.current?.focus()}
          />
          <TextField
            {...nameField}
            ref={lastNameInput}
            control={control}
            name="lastName"
            testID="LastNameInput"
            title={t('last_name')}
            autoFocus={!!known.firstName && !known.lastName}
            autoComplete="family-name"
            textContentType="familyName"
            returnKeyType="done"
            onSubmitEditing={submit}
          />
        </View>
      </ScrollableShadedWrapper>
      <UpdateUserErrorDialog updateError={updateError} />
    </>
  )
}
