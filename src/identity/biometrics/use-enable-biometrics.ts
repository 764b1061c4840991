/*
 * Drives the screen that offers biometric sign-in, from 'offer' through an optional 'setup' to
 * 'leaving'. Both answers first mark the offer as made and then go through leave, which loads the
 * user afresh, asks getRoute for the next screen and starts the navigation from there. Errors on
 * the way are reported and don't hold the owner back.
 */
import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { startFrom } from '~/packages/navigation'
import { createTimeBudget, getIsSignUp, useUser } from '~/packages/service-access'
import { useRouteAfterAuthentication } from '../authentication/use-route-after-authentication'
import { useBiometrics } from './use-biometrics'

/** So long the requests for the next screen may take together; then the owner sees the tabs. */
const REQUESTS_MS = 10_000

type Step = 'biometry-not-available' | 'biometry-fetch' | 'navigate-to-next-screen' | 'enable-biometrics'

const report = (step: Step, error: unknown) =>
  Sentry.captureMessage(`Enable Biometrics Screen error: ${step}`, { level: 'error', extra: { error } })

/** The offer to sign in with a face or finger from now on. Either answer leads to the next screen. */
export const useEnableBiometrics = () => {
  const { refetchUser } = useUser()
  const isSignUp = useSelector(getIsSignUp)
  const { getRoute } = useRouteAfterAuthentication()
  const { setupBiometrics, isSensorAvailable, setEnableBiometricScreenShown } = useBiometrics()
  const [biometryType, setBiometryType] = useState<string>()
  const [step, setStep] = useState<'offer' | 'setup' | 'leaving'>('offer')

  useEffect(() => {
    const askForSensor = async () => {
      const sensor = await isSensorAvailable()
      // A missing sensor is only reported. The offer stays open with its general wording.
      if (sensor.available) setBiometryType(sensor.biometryType)
      else report('biometry-not-available', sensor.error)
    }
    askForSensor().catch((error: unknown) => report('biometry-fetch', error))
    // eslint-disable-next-line react-hooks/exhaustive-deps -- the device's sensor stays the same
  }, [])

  const leave = async () => {
    setStep('leaving')
    try {
      // The same budget goes on to getRoute: if the user takes 7 seconds to load, about 3 are left
      // for the requests there.
      const withinTime = createTimeBudget(REQUESTS_MS)
      const user = await withinTime(refetchUser())
      startFrom(await getRoute({ ...user, isSignUp, province: user.usStateId }, withinTime))
    } catch (error) {
      // A failed request and a spent budget both end here, so the owner doesn't stay behind the
      // spinner.
      report('navigate-to-next-screen', error)
      startFrom('TabNavigator')
    }
  }

  const enable = async () => {
    setStep('setup')
    handleEventTracker('biometric_enable_click')
    try {
      // Must come before leave: while the flag is unset and a sensor is there, getRoute would name
      // this same screen again.
      await setEnableBiometricScreenShown(true)
      // The result isn't looked at. A cancelled prompt gives false, and the owner moves on all the
      // same.
      await setupBiometrics()
    } catch (error) {
      report('enable-biometrics', error)
    }
    await leave()
  }

  const skip = async () => {
    handleEventTracker('biometric_skip_click')
    await setEnableBiometricScreenShown(true)
    await leave()
  }

  return { biometryType, isSettingUp: step === 'setup', isLeaving: step === 'leaving', enable, skip }
}
