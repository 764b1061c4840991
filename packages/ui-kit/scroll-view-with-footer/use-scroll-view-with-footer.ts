import { useMemo, useState } from 'react'
import { Animated, Platform, type ScrollViewProps } from 'react-native'

/** Android casts a shadow by elevation, all others by the shadow's opacity. */
const FULL_SHADOW = Platform.OS === 'android' ? 12 : 0.15
const FULL_SHADOW_AT = 15

/** The height of the floating footer, and its shadow, which grows as the content slides under it. */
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
        ? FULL_SHADOW
        : offset.interpolate({
            inputRange: [0, FULL_SHADOW_AT],
            outputRange: [0, FULL_SHADOW],
            extrapolate: 'clamp',
          }),
    [disableShadowInterpolation, offset],
  )

  return { bottomPadding, setBottomPadding, currentShadowOpacity, onScrollEventHandler }
}
