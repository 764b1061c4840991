import { useEffect, useState } from 'react'
import { Animated } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import type { Animal, PetIllustrationVariant } from '~/packages/service-access'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Icon, Image, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { getIconPropsByAnimal } from '~/src/animals'

interface Props {
  variant: PetIllustrationVariant
  animal: Animal
  onPress?: () => void
  scrollY: Animated.Value
  /** Between these two places it fades in. */
  startY: number
  endY: number
}

/** Says whose care is shown once the pet selector has left the screen, and lets the owner turn to another pet. */
export const StickyPetHeader = ({ variant, animal, onPress, scrollY, startY, endY }: Props) => {
  const { top } = useSafeAreaInsets()
  const [isOnScreen, setIsOnScreen] = useState(false)
  useEffect(() => {
    const listener = scrollY.addListener(({ value }) => setIsOnScreen(value > startY))
    return () => scrollY.removeListener(listener)
  }, [scrollY, startY])

  if (!animal.id || !endY) return null
  const follow = (outputRange: [number, number]) =>
    scrollY.interpolate({ inputRange: [startY, endY], outputRange, extrapolate: 'clamp' })
  const testID = `stickyPetHeader-${animal.id}`
  return (
    <Animated.View
      testID={testID}
      style={[
        tw`absolute left-0 right-0 top-0 z-10 bg-white-1 ${isOnScreen ? '' : 'hidden'}`,
        {
          paddingTop: top,
          boxShadow: `0 2px 8px ${colors.shade.m}`,
          opacity: follow([0, 1]),
          transform: [{ translateY: follow([-10, 0]) }],
        },
      ]}
    >
      <Animated.View style={[tw`${COLUMN}`, { transform: [{ translateY: follow([20, 0]) }] }]}>
        <Touchable
          accessibilityRole="button"
          disabled={!onPress}
          onPress={onPress}
          style={tw`${variant === 'pill' ? 'h-12' : 'h-[60px]'} flex-row items-center px-6`}
        >
          <Picture variant={variant} animal={animal} />
          <Typography
            testID={`${testID}-name`}
            type="h3"
            text={animal.name}
            numberOfLines={1}
            extraStyle="mr-2 shrink"
          />
          <Icon testID="stickyPetHeader-chevronIcon" icon="ChevronDownIcon" size={24} fill={colors.black[1]} />
        </Touchable>
      </Animated.View>
    </Animated.View>
  )
}

const Picture = ({ variant, animal }: Pick<Props, 'variant' | 'animal'>) => {
  const iconTestID = `stickyPetHeader-icon-${animal.id}`
  if (variant === 'pill') return null
  if (variant === 'icon') return <Icon testID={iconTestID} style={tw`mr-2`} {...getIconPropsByAnimal(animal)} />
  if (animal.photo)
    return (
      <Image
        testID={`stickyPetHeader-photo-${animal.id}`}
        source={{ uri: animal.photo }}
        size="s"
        containerStyle="mr-3 h-9 w-9 rounded-full"
      />
    )
  return (
    <Icon
      testID={iconTestID}
      style={tw`mr-3`}
      icon={featureConfigurations.animals.petIllustrationFallbackIcon}
      size={24}
      fill={colors.icon.default}
    />
  )
}
