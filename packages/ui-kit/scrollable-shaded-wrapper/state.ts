import { useIsFocused } from '@react-navigation/native'
import { useMemo, useState } from 'react'
import { Animated, Platform, type LayoutChangeEvent } from 'react-native'
import { tw } from '~/packages/theme'

/**
 * Whether the body fits between header and footer, which then stand without a shade.
 * @param coveredHeight how much of the scroll view lies under a floating footer
 */
export const useScrollableShadedWrapperLayout = (coveredHeight = 0) => {
  const [viewHeight, setViewHeight] = useState(Infinity)
  const [contentHeight, setContentHeight] = useState(0)
  const heightTo = (set: (height: number) => void) => (event: LayoutChangeEvent) => set(event.nativeEvent.layout.height)

  return {
    isContentContained: contentHeight + coveredHeight <= viewHeight,
    onScrollViewLayout: heightTo(setViewHeight),
    onContentLayout: heightTo(setContentHeight),
    /** In place of `onContentLayout`, for the scroll view itself. */
    onContentSizeChange: (_width: number, height: number) => setContentHeight(height),
  }
}

/** How far the body has slid when the shade under the header is at its full strength. */
const FULL_SHADE_AT = 5

export const useScrollableShadedWrapperScroll = () =>
  useMemo(() => {
    const offset = new Animated.Value(0)
    return {
      scrollHandler: Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: Platform.OS !== 'web',
      }),
      headerShadeOpacity: offset.interpolate({
        inputRange: [0, FULL_SHADE_AT],
        outputRange: [0, 1],
        extrapolate: 'clamp',
      }),
    }
  }, [])

interface Style {
  /** Kept free below what stands lowest: the footer or, without one, the end of the body. */
  bottomSpacing: number
  hasFooter: boolean
  extraHeaderStyle?: string
  extraFooterStyle?: string
}

export const useScrollableShadedWrapperStyle = ({
  bottomSpacing,
  hasFooter,
  extraHeaderStyle = '',
  extraFooterStyle = '',
}: Style) =>
  useMemo(
    () => ({
      scrollViewContentContainerStyle: { paddingBottom: hasFooter ? 0 : bottomSpacing, flexGrow: 1 },
      headerStyle: tw`z-1 bg-main pb-1 pt-2 ${extraHeaderStyle}`,
      footerStyle: tw`w-full bg-main pt-4 pb-[${bottomSpacing}px] ${extraFooterStyle}`,
    }),
    [bottomSpacing, hasFooter, extraHeaderStyle, extraFooterStyle],
  )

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
