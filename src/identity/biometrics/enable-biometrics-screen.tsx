import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useEnableBiometrics } from './use-enable-biometrics'

const nameKeyOf = (biometryType?: string) => {
  if (biometryType === 'TouchID') return 'touch_id'
  return biometryType === 'FaceID' ? 'face_id' : 'biometric'
}

export const EnableBiometricsScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.enable_biometrics_screen' })
  const { biometryType, isSettingUp, isLeaving, enable, skip } = useEnableBiometrics()
  const sensor = { biometryType: t(nameKeyOf(biometryType)) }

  return (
    <SafeAreaView testID="EnableBiometricsScreen" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <View style={tw`flex-1 justify-center gap-3 px-6`}>
        <Typography testID="EnableBiometricsScreenTitle" type="h2" textAlign="center" text={t('title', sensor)} />
        <Typography testID="EnableBiometricsScreenSubtitle" textAlign="center" text={t('subtitle', sensor)} />
      </View>
      <View style={tw`gap-4 p-6`}>
        <Button
          testID="EnableBiometricsScreenAllowButton"
          text={t('enable_cta', sensor)}
          isLoading={isSettingUp}
          onPress={enable}
        />
        <Button
          testID="EnableBiometricsScreenSkipButton"
          type="tertiary"
          text={t('skip_cta')}
          disabled={isSettingUp}
          onPress={skip}
        />
      </View>
      {isLeaving && (
        <View testID="EnableBiometricsScreenLoading" style={[StyleSheet.absoluteFill, tw`bg-main`]}>
          <LoadingSpinner fullScreen withFadeAnimation />
        </View>
      )}
    </SafeAreaView>
  )
}
