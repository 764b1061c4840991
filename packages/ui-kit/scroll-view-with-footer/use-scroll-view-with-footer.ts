import { useMemo, useState } from 'react'
import { Animated, Platform, StyleSheet, type ScrollViewProps } from 'react-native'
import { useScrollableShadedWrapperLayout } from '../scrollable-shaded-wrapper/state'

/** How far the end of the content may reach under the footer. */
export const CONTENT_OFFSET = 20

/** How far the content has slid when the shadow is at its full strength. */
const FULL_SHADOW_AT = 15

/** How much of the shadow tells from the start that more follows. */
const FIRST_SHADOW = 0.5

const hasInsets = Platform.OS === 'ios'

/** Keeps the end of the content clear of the floating footer, whose shadow grows as the content slides under it. */
export const useScrollViewWithFooter = (disableShadowInterpolation: boolean, scrollViewProps: ScrollViewProps = {}) => {
  const { onScroll, onLayout, onContentSizeChange, contentContainerStyle } = scrollViewProps
  const [bottomPadding, setBottomPadding] = useState(0)
  const [offset] = useState(() => new Animated.Value(0))
  const inset = Math.max(0, bottomPadding - CONTENT_OFFSET)
  const fit = useScrollableShadedWrapperLayout(hasInsets ? inset : 0)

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
        : offset.interpolate({
            inputRange: [0, FULL_SHADOW_AT],
            outputRange: [fit.isContentContained ? 0 : FIRST_SHADOW, 1],
            extrapolate: 'clamp',
          }),
    [disableShadowInterpolation, fit.isContentContained, offset],
  )

  const ownPadding = StyleSheet.flatten(contentContainerStyle)?.paddingBottom
  const scrollProps: ScrollViewProps = {
    contentContainerStyle: [
      contentContainerStyle,
      !hasInsets && { paddingBottom: inset + (typeof ownPadding === 'number' ? ownPadding : 0) },
    ],
    onLayout: event => {
      fit.onScrollViewLayout(event)
      onLayout?.(event)
    },
    onContentSizeChange: (width, height) => {
      fit.onContentSizeChange(width, height)
      onContentSizeChange?.(width, height)
    },
  }

  return { bottomPadding, setBottomPadding, inset, currentShadowOpacity, onScrollEventHandler, scrollProps }
}
