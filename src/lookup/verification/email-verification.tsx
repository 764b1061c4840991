import { useNavigation, useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { COLUMN, StepIntro } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useEmailVerification } from './use-email-verification'

/** The way on is the link in the e-mail, so no button is primary. */
export const EmailVerification = () => {
  const { animalId, lookupData, isPolicyHolder } = useRoute<ScreenRoute<'EmailVerification'>>().params
  const navigation = useNavigation()
  const { t } = useTranslation({ keyPrefix: 'features.lookup.email_verification' })
  const { isLoading, verificationData, onResendVerificationEmail, isResendDisabled } = useEmailVerification(
    lookupData.email,
    isPolicyHolder,
  )

  if (isLoading) return <LoadingSpinner fullScreen />
  return (
    <SafeAreaView testID="EmailVerification" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <ScrollView contentContainerStyle={tw`${COLUMN} grow px-6 pb-6 pt-2`}>
        <StepIntro title={t('title')} text={t('info', { emailAddress: lookupData.email ?? '' })} />
        <Typography text={t('other_info')} textAlign="center" extraStyle="mt-4 text-body text-black-1" />
        <View style={tw`mt-auto gap-4 pt-6`}>
          {!!verificationData?.verificationRef && (
            <Button
              type="secondary"
              testID="SendEmailAgain"
              text={t('send_again')}
              disabled={isResendDisabled}
              onPress={onResendVerificationEmail}
            />
          )}
          <Button
            type="tertiary"
            testID="VerifyEmailLater"
            text={t('verify_later')}
            onPress={() => navigation.navigate('AnimalCreatedScreen', { animalId })}
          />
        </View>
      </ScrollView>
    </SafeAreaView>
  )
}
