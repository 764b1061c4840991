import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

const WAIT_MS = 30_000

/** Counts by the clock: the application rests while the owner looks for the text message. */
const useCountdown = () => {
  const [{ endsAt, now }, setTimes] = useState(() => ({ endsAt: Date.now() + WAIT_MS, now: Date.now() }))
  const secondsLeft = Math.max(0, Math.ceil((endsAt - now) / 1000))
  const isRunning = secondsLeft > 0

  useEffect(() => {
    if (!isRunning) return
    const timer = setInterval(() => setTimes(times => ({ ...times, now: Date.now() })), 1000)
    return () => clearInterval(timer)
  }, [isRunning])

  return {
    secondsLeft,
    start: () => setTimes({ endsAt: Date.now() + WAIT_MS, now: Date.now() }),
    end: () => setTimes({ endsAt: 0, now: 0 }),
  }
}

/** Offers a new code once the first one has had its time to arrive. `onPress` gives false when none was sent. */
export const ResendCode = ({ onPress }: { onPress: () => Promise<boolean> }) => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.phone_number_screen' })
  const { secondsLeft, start, end } = useCountdown()

  const resend = async () => {
    start()
    if (!(await onPress())) end()
  }

  return (
    <View style={tw`items-center gap-2`}>
      <Typography text={secondsLeft > 0 ? t('resend_code_in_x_seconds', { x: secondsLeft }) : t('no_code_received')} />
      {secondsLeft === 0 && (
        <Button testID="ResendPinButton" type="tertiary" text={t('resend_button')} onPress={resend} />
      )}
    </View>
  )
}
