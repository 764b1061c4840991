import { useEffect, useRef, useState } from 'react'
import { View, type RefreshControlProps, type ViewStyle } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { LoadingSpinner, Touchable, Typography, useReducedMotion } from '../atoms'
import { watchPull } from './watch-pull'

/** Where the sign stands while the list is loaded; let go from there, a pull counts. */
const RESTING_PLACE = 60
const FARTHEST = 80

/** React Native Web puts the list into this element. The sign is a button too, for those who neither touch nor turn. */
export const RefreshControl = ({ refreshing, onRefresh, enabled = true, children }: RefreshControlProps) => {
  const { t } = useTranslation()
  const isReduced = useReducedMotion()
  const box = useRef<View>(null)
  const [pulled, setPulled] = useState(0)
  const [isFocused, setIsFocused] = useState(false)
  const refresh = useRef<() => void>(undefined)
  useEffect(() => {
    refresh.current = () => {
      if (enabled && !refreshing) onRefresh?.()
    }
  })

  useEffect(() => {
    const list = (box.current as unknown as HTMLElement).lastElementChild as HTMLElement
    list.style.overscrollBehaviorY = 'contain' // else the browser loads the page again
    let distance = 0
    const pull = (next: number) => {
      distance = Math.min(next, FARTHEST)
      setPulled(distance)
    }
    const release = () => {
      if (distance >= RESTING_PLACE) refresh.current?.()
      pull(0)
    }
    return watchPull(list, { onPull: pull, onRelease: release })
  }, [])

  const place = refreshing || isFocused ? RESTING_PLACE : enabled ? pulled : 0
  return (
    <View ref={box} style={tw`shrink grow overflow-hidden`}>
      <View
        pointerEvents="box-none"
        style={[
          tw`absolute -top-11 left-0 right-0 z-10 items-center`,
          { transform: [{ translateY: place }], opacity: place / RESTING_PLACE },
          pulled === 0 && !isReduced && glide,
        ]}
      >
        <Touchable
          testID="RefreshButton"
          accessibilityRole="button"
          accessibilityLabel={t('global.update')}
          aria-busy={refreshing}
          disabled={!enabled}
          onPress={() => refresh.current?.()}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          style={tw`h-11 min-w-11 items-center justify-center rounded-full border border-black-5 bg-light px-2`}
        >
          {isFocused && !refreshing ? (
            <Typography text={t('global.update')} />
          ) : (
            place > 0 && <LoadingSpinner size={24} />
          )}
        </Touchable>
      </View>
      {children}
    </View>
  )
}

const glide = { transitionProperty: 'transform, opacity', transitionDuration: '200ms' } as unknown as ViewStyle
