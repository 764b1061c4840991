/*
 * Draws a notice that appears when `toast` turns true and leaves again after SHOWN_MS, even while
 * `toast` stays true.
 */
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { useHasPassed } from '~/packages/ui-kit'
import { Fade, Typography } from '~/packages/ui-kit/atoms'

const SHOWN_MS = 1000
const FADE_MS = 200

/** A short notice over the boxes: the code was wrong. */
export const IncorrectPIN = ({ toast }: { toast: boolean }) => toast && <ShortNotice />

/**
 * A component of its own: it mounts when `toast` turns true, so a second wrong code, after the
 * error was cleared, starts with fresh hook state.
 */
const ShortNotice = () => {
  const { t } = useTranslation()

  if (useHasPassed(SHOWN_MS)) return null
  return (
    <Fade
      inMs={FADE_MS}
      outMs={FADE_MS}
      role="alert"
      testID="IncorrectPIN"
      style={tw`items-center rounded bg-warning py-1`}
    >
      <Typography
        type="primary"
        text={t('features.identity.phone_number_screen.incorrect_pin')}
        extraStyle="text-white-1"
      />
    </Fade>
  )
}
