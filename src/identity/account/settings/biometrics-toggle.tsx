/*
 * Shows a switch for biometric sign-in once the device has reported an available sensor. The outer
 * component asks for the sensor and hands its type to the inner one, which reads whether
 * biometrics are on and changes that. Both answers come asynchronously, and a failure of either is
 * reported and leaves the state as it was.
 */
import { useEffect, useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { useOneAtATime } from '~/packages/ui-kit'
import { ListItemSwitch } from '~/packages/ui-kit/molecules'
import { useBiometrics } from '../../biometrics/use-biometrics'

const handleCaptureException = (error: unknown) =>
  Sentry.captureMessage('Account Screen Biometrics error', { extra: { error } })

/**
 * Taken from the hook itself, so the two cannot drift apart.
 */
type Sensor = Awaited<ReturnType<ReturnType<typeof useBiometrics>['isSensorAvailable']>>

/**
 * A type that is not listed, or none, gets the general "biometric_login" label.
 */
const labels: Record<string, 'touch_id' | 'face_id' | undefined> = { TouchID: 'touch_id', FaceID: 'face_id' }

const BiometricsToggleEnabled = ({ biometryType = '' }: { biometryType?: string }) => {
  const { t } = useTranslation({ keyPrefix: 'features.account.biometrics' })
  const { isBiometricsEnabled, removeBiometrics, setupBiometrics } = useBiometrics()
  const [isOn, setIsOn] = useState(false)

  // The switch stands at off until this answer comes.
  useEffect(() => {
    isBiometricsEnabled().then(setIsOn, handleCaptureException)
  }, [isBiometricsEnabled])

  const [toggleBiometrics, isChanging] = useOneAtATime(async () => {
    try {
      // What counts is asked afresh at each press, not read from `isOn`, which may be behind. A
      // removal that resolves to false leaves the switch on, and a setup that resolves to false
      // leaves it off.
      if (await isBiometricsEnabled()) setIsOn(!(await removeBiometrics()))
      else setIsOn(await setupBiometrics())
    } catch (error) {
      handleCaptureException(error)
    }
  })

  return (
    <ListItemSwitch
      testId="BiometricsToggle"
      containerStyle="flex-none"
      primaryLabel={t(labels[biometryType] ?? 'biometric_login')}
      secondaryLabel={t('toggle_description')}
      value={isOn}
      disabled={isChanging}
      onValueChange={() => void toggleBiometrics()}
    />
  )
}

/** Signing in with face or finger, where the device has a sensor for it. */
export const BiometricsToggle = () => {
  const { isSensorAvailable } = useBiometrics()
  const [sensor, setSensor] = useState<Sensor>()

  // If the question fails, `sensor` stays undefined and nothing is drawn.
  useEffect(() => {
    isSensorAvailable().then(setSensor, handleCaptureException)
  }, [isSensorAvailable])

  return sensor?.available ? <BiometricsToggleEnabled biometryType={sensor.biometryType} /> : null
}
