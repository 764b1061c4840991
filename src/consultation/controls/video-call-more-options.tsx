import { useEffect, useState } from 'react'
import { Dimensions, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon, Typography, Veil } from '~/packages/ui-kit/atoms'
import { OVER_VIDEO } from '../components/over-video'
import { SlidingSheet } from '../components/sliding-sheet'
import { AudioRouteRow } from './audio-route-row'
import { useAudioRoutes } from './use-audio-routes'

const BLUETOOTH = 'Bluetooth'
const height = Math.min(520, 0.6 * Dimensions.get('window').height)

/** Here the owner chooses where the vet is heard. */
export const VideoCallMoreOptions = ({ visible, onClose }: { visible: boolean; onClose: () => void }) => {
  const { t } = useTranslation()
  const { availableRoutes, currentRoute, selectRoute, refreshRoutes, findHeadsets, getAudioRouteCustomName } =
    useAudioRoutes()
  const [page, setPage] = useState<'root' | 'speaker'>('root')

  useEffect(() => {
    if (!visible) return
    void refreshRoutes()
    return () => setPage('root')
  }, [visible, refreshRoutes])

  useEffect(() => {
    if (page === 'speaker') void findHeadsets()
  }, [page, findHeadsets])

  return (
    <SlidingSheet
      testID="VideoCallMoreOptions"
      accessibilityLabel={t('features.consultation.video_options.speaker')}
      visible={visible}
      onClose={onClose}
      height={height}
      inMs={260}
      outMs={220}
      closeAtPx={120}
      closeAtSpeed={0.9}
      sheetStyle={`max-h-[${height}px] rounded-t-large px-5 pb-8 pt-3 ${OVER_VIDEO}`}
    >
      {() => (
        <>
          <View style={tw`mb-3 h-1 w-10 self-center rounded-full bg-white-3`} />
          {page === 'root' ? (
            <AudioRouteRow
              testID="SpeakerOption"
              icon="SpeakerIcon"
              text={t('features.consultation.video_options.speaker')}
              onPress={() => setPage('speaker')}
            >
              <View style={tw`shrink flex-row items-center gap-2`}>
                <Typography type="body" inverted text={getAudioRouteCustomName(currentRoute)} extraStyle="shrink" />
                <Icon icon="ChevronRightIcon" size={24} fill={colors.white[1]} />
              </View>
            </AudioRouteRow>
          ) : (
            <View role="radiogroup" aria-label={t('features.consultation.video_options.speaker')}>
              {availableRoutes.map(route => {
                const isSelected = route.type === currentRoute?.type
                return (
                  <AudioRouteRow
                    key={route.type + route.name}
                    testID={`AudioRoute_${route.type}`}
                    icon={route.type === BLUETOOTH ? 'BluetoothSpeakerIcon' : 'SpeakerIcon'}
                    text={getAudioRouteCustomName(route)}
                    isSelected={isSelected}
                    disabled={currentRoute?.type === BLUETOOTH && !isSelected}
                    onPress={() => {
                      void selectRoute(route)
                      setPage('root')
                    }}
                  />
                )
              })}
            </View>
          )}
          <Veil key={page} />
        </>
      )}
    </SlidingSheet>
  )
}
