import { useEffect, useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { AnimatedCircle } from './animated-circle'
import { calculateRemainingSeconds } from './calculate-remaining-seconds'

interface Props {
  callActive?: boolean
  /** ISO 8601. Without one the slot never begins to run down. */
  bookingTime?: string
  /** In minutes. */
  slotDuration?: number
}

const TICK_MS = 1000

/** How much of the booked time is left. When it is over the call goes on. */
export const CountDownTimer = ({ callActive = false, bookingTime, slotDuration = 10 }: Props) => {
  const { t } = useTranslation()
  const [remainingSeconds, setRemainingSeconds] = useState<number>()

  useEffect(() => {
    if (!callActive) return
    const ticker = setInterval(() => {
      const startsAt = bookingTime ?? new Date().toISOString()
      if (Date.parse(startsAt) > Date.now()) return
      // From the clock each time: a phone that slept has missed ticks.
      const left = Math.max(0, calculateRemainingSeconds(startsAt, slotDuration))
      setRemainingSeconds(left)
      if (left === 0) clearInterval(ticker)
    }, TICK_MS)
    return () => clearInterval(ticker)
  }, [callActive, bookingTime, slotDuration])

  if (remainingSeconds === undefined) return null
  const minutes = Math.ceil(remainingSeconds / 60)
  return (
    <Fade
      inMs={200}
      outMs={300}
      testID="CountDownTimer"
      style={tw`flex-row items-center gap-2 rounded-full bg-black-3 py-1.5 pl-1.5 pr-4`}
    >
      <AnimatedCircle fullDuration={slotDuration * 60} timeRemainingInSeconds={remainingSeconds} />
      <Typography
        testID="timer"
        text={
          remainingSeconds > 0
            ? t('global.time_min_short', { time: minutes })
            : t('features.consultation.call_out_of_time')
        }
        extraStyle="text-sm tracking-wide text-white-2"
      />
    </Fade>
  )
}
