import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper, StepIntro } from '~/packages/ui-kit'
import { Button, TextField } from '~/packages/ui-kit/molecules'
import { useEditEmail } from './use-edit-email'

export const EditEmailScreen = () => {
  const { t } = useTranslation()
  const { onSubmit, inputControl, isLoading, emailField, fieldName } = useEditEmail()
  const title = t('features.identity.edit_email_screen.title')

  return (
    <ScrollableShadedWrapper
      testID="EditEmailScreen"
      edges={['bottom', 'left', 'right']}
      scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
      footer={
        <View style={tw`px-6`}>
          <Button
            testID="UpdateEmailButton"
            text={t('global.update')}
            disabled={!emailField}
            isLoading={isLoading}
            onPress={onSubmit}
          />
        </View>
      }
    >
      <View style={tw`gap-4 px-6`}>
        <StepIntro title={title} />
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
      </View>
    </ScrollableShadedWrapper>
  )
}
