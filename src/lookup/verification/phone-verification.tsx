import { useRoute } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { formatIntlPhoneNumber } from '~/packages/localisation/phone-numbers'
import type { ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { OtpInput } from '~/src/identity'
import { usePhoneNumberVerification } from './use-phone-number-verification'

export const PhoneVerification = () => {
  const { params } = useRoute<ScreenRoute<'PhoneVerification'>>()
  const { t } = useTranslation({ keyPrefix: 'features.lookup.phone_verification' })
  const { control, clearErrors, onResendPin, onSubmitPin, isResendDisabled } = usePhoneNumberVerification(params)
  // A number is read in one piece.
  const number = formatIntlPhoneNumber(params.lookupData.mobilePhone ?? '').replaceAll(' ', '\u00a0')

  return (
    <SafeAreaView testID="PhoneVerification" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <BottomActionsWrapper
        buttonProps={{
          type: 'tertiary',
          testID: 'resend',
          text: t('resend'),
          disabled: isResendDisabled,
          onPress: onResendPin,
        }}
      >
        <ScrollView contentContainerStyle={tw`px-6 pt-2`} keyboardShouldPersistTaps="handled">
          <Typography type="h2" text={t('title')} textAlign="center" testID="title" />
          <Typography type="h3" text={number} textAlign="center" extraStyle="mb-4 mt-2" testID="number" />
          <Typography text={t('subtitle')} textAlign="center" extraStyle="text-body text-black-1" testID="subtitle" />
          <View style={tw`mt-2`}>
            <OtpInput control={control} clearErrors={clearErrors} onSubmit={onSubmitPin} />
          </View>
        </ScrollView>
      </BottomActionsWrapper>
    </SafeAreaView>
  )
}
