/*
 * Lays out a form with a single field for a new e-mail address, while useEditEmail supplies the
 * field's control and name, the loading state and the submission. The button and the keyboard's
 * done key lead to the same onSubmit.
 */
import { useTranslation } from '~/packages/localisation'
import { StepPage } from '~/packages/ui-kit'
import { TextField } from '~/packages/ui-kit/molecules'
import { useEditEmail } from './use-edit-email'

export const EditEmailScreen = () => {
  const { t } = useTranslation()
  // An empty emailField disables the button but not the done key, so onSubmit can also be called
  // without a text.
  const { onSubmit, inputControl, isLoading, emailField, fieldName } = useEditEmail()
  const title = t('features.identity.edit_email_screen.title')

  return (
    <StepPage
      testID="EditEmailScreen"
      title={title}
      buttonProps={{
        testID: 'UpdateEmailButton',
        text: t('global.update'),
        disabled: !emailField,
        isLoading,
        onPress: onSubmit,
      }}
    >
      <TextField
        control={inputControl}
        name={fieldName}
        testID="EmailInput"
        accessibilityLabel={title}
        autoFocus
        autoCapitalize="none"
        autoCorrect={false}
        autoComplete="email"
        keyboardType="email-address"
        textContentType="emailAddress"
        returnKeyType="done"
        onSubmitEditing={onSubmit}
      />
    </StepPage>
  )
}
