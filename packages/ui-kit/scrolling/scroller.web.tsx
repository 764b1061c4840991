import { useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { ScrollView, View, type ScrollViewProps, type ViewStyle } from 'react-native'
import { onRest } from './on-rest'
import { snapStops } from './snap-stops'

type Props = ScrollViewProps & { ref?: Ref<ScrollView> }

const noInset = { top: 0, bottom: 0, left: 0, right: 0 }

/** React Native Web's scroll view, with what the browser offers in place of the events and settings that it leaves out. */
export const Scroller = ({
  ref,
  onMomentumScrollEnd,
  snapToInterval,
  contentInset = noInset,
  onContentSizeChange,
  onLayout,
  children,
  ...props
}: Props) => {
  const { horizontal, style } = props
  const scroller = useRef<ScrollView>(null)
  const [contentLength, setContentLength] = useState(0)
  const [viewLength, setViewLength] = useState(0)
  useImperativeHandle(ref, () => scroller.current!)

  useEffect(() => {
    if (!onMomentumScrollEnd) return
    const element = scroller.current!.getScrollableNode() as HTMLElement
    return onRest(element, () => {
      const nativeEvent = {
        contentOffset: { x: element.scrollLeft, y: element.scrollTop },
        contentSize: { width: element.scrollWidth, height: element.scrollHeight },
        layoutMeasurement: { width: element.offsetWidth, height: element.offsetHeight },
      }
      onMomentumScrollEnd({ nativeEvent } as Parameters<typeof onMomentumScrollEnd>[0])
    })
  }, [onMomentumScrollEnd])

  const { top = 0, bottom = 0, left = 0, right = 0 } = contentInset
  // A stop at the start, the only one before the lengths are known, would take back a jump that is made until then.
  const isMeasured = contentLength > 0 && viewLength > 0
  const stops =
    snapToInterval && isMeasured
      ? snapStops({
          interval: snapToInterval,
          contentLength,
          viewLength,
          insets: horizontal ? [left, right] : [top, bottom],
        })
      : []

  return (
    <ScrollView
      ref={scroller}
      {...props}
      style={[style, snapToInterval ? snapping(horizontal) : undefined]}
      onLayout={event => {
        const { width, height } = event.nativeEvent.layout
        setViewLength(horizontal ? width : height)
        onLayout?.(event)
      }}
      onContentSizeChange={(width, height) => {
        setContentLength(horizontal ? width : height)
        onContentSizeChange?.(width, height)
      }}
    >
      {children}
      {stops.map((stop, step) => (
        <View key={`stop-${step}`} style={[stopStyle, { [horizontal ? 'left' : 'top']: stop }]} />
      ))}
    </ScrollView>
  )
}

const snapping = (horizontal?: boolean | null) =>
  ({ scrollSnapType: `${horizontal ? 'x' : 'y'} mandatory` }) as unknown as ViewStyle

const stopStyle = { position: 'absolute', width: 1, height: 1, scrollSnapAlign: 'start' } as ViewStyle
