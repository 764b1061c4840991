/*
 * Draws the pictures of the check-in steps. An icon fades in, on a round badge unless it is large,
 * and one edition of the app has a picture of its own on the same badge.
 */
import { View } from 'react-native'
import { Config } from '~/packages/constants'
import { tw } from '~/packages/theme'
import { Fade, Icon } from '~/packages/ui-kit/atoms'
import { TreatmentCardIcon } from '~/packages/ui-kit/atoms/pictures'
import type { StepIcon } from './steps-config'

const BADGE = 'h-16 w-16 items-center justify-center self-center rounded-full bg-attention'

/** Large pictures need no badge. */
const LARGE = 80

/**
 * Only a size of exactly 80 goes without the badge: an icon of 40 gets it, and so would one of 79.
 */
export const AnimatedIconWrapper = (icon: StepIcon) => (
  <Fade isRising style={tw`${icon.size === LARGE ? 'items-center' : BADGE}`}>
    <Icon {...icon} />
  </Fade>
)

/** The service's own picture. Its partners' editions have none. */
export const QuilmarIcon = () =>
  Config.FLAVOUR === 'quilmar' && (
    <View style={tw`${BADGE}`}>
      <TreatmentCardIcon />
    </View>
  )
