/*
 * Draws the offer to sign in by face or finger, while useEnableBiometrics holds the steps behind
 * it. During the set-up the first button shows its progress and the second is disabled, so the
 * owner can't skip halfway. While the next screen is being looked up, a spinner covers the whole
 * page and both buttons.
 */
import { StyleSheet, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { StepPage } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { useEnableBiometrics } from './use-enable-biometrics'

/**
 * Other types get the general word, and so does undefined, which is the value until the sensor has
 * answered or when there is none.
 */
const nameKeyOf = (biometryType?: string) => {
  if (biometryType === 'TouchID') return 'touch_id'
  return biometryType === 'FaceID' ? 'face_id' : 'biometric'
}

export const EnableBiometricsScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.enable_biometrics_screen' })
  const { biometryType, isSettingUp, isLeaving, enable, skip } = useEnableBiometrics()
  const sensor = { biometryType: t(nameKeyOf(biometryType)) }

  return (
    <>
      <StepPage
        testID="EnableBiometricsScreen"
        hasHeader={false}
        isCentred
        titleTestID="EnableBiometricsScreenTitle"
        title={t('title', sensor)}
        textTestID="EnableBiometricsScreenSubtitle"
        text={t('subtitle', sensor)}
        buttonProps={{
          testID: 'EnableBiometricsScreenAllowButton',
          text: t('enable_cta', sensor),
          isLoading: isSettingUp,
          onPress: enable,
        }}
        secondButtonProps={{
          testID: 'EnableBiometricsScreenSkipButton',
          type: 'tertiary',
          text: t('skip_cta'),
          disabled: isSettingUp,
          onPress: skip,
        }}
      />
      {isLeaving && (
        <View testID="EnableBiometricsScreenLoading" style={[StyleSheet.absoluteFill, tw`bg-main`]}>
          <LoadingSpinner fullScreen withFadeAnimation />
        </View>
      )}
    </>
  )
}
