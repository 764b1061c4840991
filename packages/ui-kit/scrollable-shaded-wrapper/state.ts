import { useIsFocused } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { Animated, Platform, type LayoutChangeEvent } from 'react-native'
import { tw } from '~/packages/theme'

/** Whether the body fits between header and footer, which then stand without a shade. */
export const useScrollableShadedWrapperLayout = () => {
  const [viewHeight, setViewHeight] = useState(Infinity)
  const [contentHeight, setContentHeight] = useState(0)
  const heightTo = (set: (height: number) => void) => (event: LayoutChangeEvent) => set(event.nativeEvent.layout.height)

  return {
    isContentContained: contentHeight <= viewHeight,
    onScrollViewLayout: heightTo(setViewHeight),
    onContentLayout: heightTo(setContentHeight),
  }
}

const FULL_SHADE_AT = 5

/** The shade under the header comes as the body slides under it, without a step of the application's own thread. */
export const useScrollableShadedWrapperScroll = () =>
  useMemo(() => {
    const offset = new Animated.Value(0)
    const shadeUpTo = (strength: number) =>
      offset.interpolate({ inputRange: [0, FULL_SHADE_AT], outputRange: [0, strength], extrapolate: 'clamp' })

    return {
      scrollHandler: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: Platform.OS !== 'web',
      }),
      headerShadowAnimatedStyle: { shadowOpacity: shadeUpTo(0.07) },
      androidHeaderShadowAnimatedStyle: { opacity: shadeUpTo(1) },
    }
  }, [])

/** Android 9 and older draw an elevated box over its neighbours. */
const hasElevation = Platform.OS === 'android' && Platform.Version > 28

interface Style {
  isContentContained: boolean
  bottomSpacing: number
  extraHeaderStyle?: string
  extraFooterStyle?: string
}

export const useScrollableShadedWrapperStyle = ({
  isContentContained,
  bottomSpacing,
  extraHeaderStyle = '',
  extraFooterStyle = '',
}: Style) =>
  useMemo(() => {
    const headerShade = isContentContained ? '' : 'shadow-radius-1 shadow-offset-1/1'
    const footerShade = isContentContained ? '' : 'shadow-radius-1 shadow-offset-0/-2 shadow-opacity-7'
    return {
      scrollViewContentContainerStyle: { paddingBottom: bottomSpacing, flexGrow: 1 },
      headerStyle: tw`z-1 bg-main pb-1 pt-2 ${extraHeaderStyle} ${headerShade}`,
      footerStyle: tw`w-full bg-main pt-4 pb-[${bottomSpacing}px] ${extraFooterStyle} ${footerShade}`,
      androidHeaderShadow: tw`absolute -top-10 bottom-4 -z-1 -mb-4 w-full bg-main ${hasElevation ? 'elevation-8' : ''}`,
      androidFooterShadow: tw`absolute top-10 -bottom-[${bottomSpacing}px] -z-1 -mt-10 w-full bg-main
        ${hasElevation ? 'elevation-12' : ''}`,
    }
  }, [isContentContained, bottomSpacing, extraHeaderStyle, extraFooterStyle])

interface Loading {
  isLoading: boolean
  hasFailed: boolean
}

/**
 * A screen that has handed in its answer keeps the spinner until the next screen covers it; it ends when the owner
 * comes back, or when the request fails.
 */
export const useScrollableShadedWrapperLoading = ({ isLoading, hasFailed }: Loading) => {
  const isFocused = useIsFocused()
  const [before, setBefore] = useState({ isFocused, isLoading })
  const [isLatched, setIsLatched] = useState(isLoading)

  if (isFocused !== before.isFocused || isLoading !== before.isLoading) {
    setBefore({ isFocused, isLoading })
    if (isFocused && !before.isFocused) setIsLatched(false)
    if (isLoading && !before.isLoading) setIsLatched(true)
  }
  if (isLatched && hasFailed && !isLoading) setIsLatched(false)

  return { isLoading: isLatched }
}
