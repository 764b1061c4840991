import { useMemo, useState } from 'react'
import { Animated, Platform, type ScrollViewProps } from 'react-native'

/** How far the content has slid when the shadow is at its full strength. */
const FULL_SHADOW_AT = 15

/** The height of the floating footer, and how much of its shadow is seen, which grows as the content slides under it. */
export const useScrollViewWithFooter = (
  disableShadowInterpolation: boolean,
  onScroll?: ScrollViewProps['onScroll'],
) => {
  const [bottomPadding, setBottomPadding] = useState(0)
  const [offset] = useState(() => new Animated.Value(0))

  const onScrollEventHandler = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], {
        useNativeDriver: Platform.OS !== 'web',
        listener: event => onScroll?.(event as Parameters<typeof onScroll>[0]),
      }),
    [offset, onScroll],
  )
  const currentShadowOpacity = useMemo(
    () =>
      disableShadowInterpolation
        ? 1
        : offset.interpolate({ inputRange: [0, FULL_SHADOW_AT], outputRange: [0, 1], extrapolate: 'clamp' }),
    [disableShadowInterpolation, offset],
  )

  return { bottomPadding, setBottomPadding, currentShadowOpacity, onScrollEventHandler }
}
