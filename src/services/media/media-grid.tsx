/*
 * Draws the media of an appointment as wrapping tiles above a divider and passes the owner's taps
 * on. While the media load there is a spinner; without any there is a hint or nothing, as the
 * caller wishes. A tap on a tile leads to the `MediaPreview` screen, and a removal goes to the
 * caller's `onMediaRemove`, whose promise comes back through `remove`.
 */
import { useNavigation } from '@react-navigation/native'
import { useCallback } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Fade, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { GridItemWrapper } from './media-grid-item'
import type { MediaItem } from './media-item'

const LoadingState = () => (
  <Fade inMs={150} outMs={150}>
    <LoadingSpinner size={24} alignment="center" />
  </Fade>
)

const EmptyState = () => {
  const { t } = useTranslation()
  return (
    <View testID="MediaGridEmptyState">
      <Typography
        type="h3"
        text={t('components.media.no_files_yet')}
        textAlign="center"
        testID="MediaGridEmptyStateTitle"
      />
      <Typography text={t('components.media.add_files_tip')} textAlign="center" testID="MediaGridEmptyStateSubtitle" />
    </View>
  )
}

interface Props {
  appointmentId: number
  media: MediaItem[]
  /** Tells whether it is gone. */
  onMediaRemove: (id: number, type: MediaItem['type']) => Promise<boolean>
  allowEmptyState?: boolean
  isMediaLoading: boolean
  enableBorders: boolean
}

export const MediaGrid = ({
  appointmentId,
  media,
  onMediaRemove,
  allowEmptyState = false,
  isMediaLoading,
  enableBorders,
}: Props) => {
  const navigation = useNavigation()

  // The position and the item's id and type travel together: the preview looks for the item first
  // and uses the position only if its own list lacks it.
  const openPreview = useCallback(
    ({ id, type }: MediaItem, initialPageIndex: number) =>
      navigation.navigate('MediaPreview', {
        appointmentId,
        initialPageIndex,
        initialItem: { id, type },
      }),
    [navigation, appointmentId],
  )
  // Ids may be strings, such as the '17' of a video that has just arrived, while `onMediaRemove`
  // takes a number.
  const remove = useCallback((item: MediaItem) => onMediaRemove(Number(item.id), item.type), [onMediaRemove])

  // Comes before the check for emptiness, or the hint would show while the lists are still
  // loading.
  if (isMediaLoading) return <LoadingState />
  if (media.length === 0) return allowEmptyState ? <EmptyState /> : null
  return (
    <Fade>
      <View role="list" testID="MediaGridList" style={tw`-m-1 flex-row flex-wrap`}>
        {media.map((item, position) => (
          <GridItemWrapper
            key={item.url || position}
            item={item}
            position={position}
            onMediaRemovePress={remove}
            onMediaPress={openPreview}
          />
        ))}
      </View>
      <View testID="MediaGridDivider" style={tw`-mx-4 mb-2 mt-4 h-px ${enableBorders ? 'bg-black-5' : ''}`} />
    </Fade>
  )
}
