import { View } from 'react-native'
import type { PetIllustrationVariant } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Fade, Shimmer } from '~/packages/ui-kit/atoms'

const shapes = {
  round: { row: 'h-[85px] gap-[22px] px-5 pt-[3px]', width: 58, height: 58 },
  pill: { row: 'h-[33px] gap-2 px-5', width: 74, height: 31 },
}

/** Keeps the place of the pets until it is known which of them is chosen. */
export const PetListPlaceholder = ({ variant }: { variant: PetIllustrationVariant }) => {
  const { row, ...size } = shapes[variant === 'pill' ? 'pill' : 'round']
  return (
    <View testID={`petListPlaceholder-${variant}`} style={tw`flex-row ${row}`}>
      {[0, 100, 200].map(delayMs => (
        <Fade key={delayMs} delayMs={delayMs}>
          <Shimmer {...size} extraStyle="rounded-full bg-black-3 opacity-30" />
        </Fade>
      ))}
    </View>
  )
}
