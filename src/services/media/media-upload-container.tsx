/*
 * Joins the grid, the picker and the upload queue into one box for an appointment. The list lives
 * in `useMediaQueue`: a picked item goes from the picker to `enqueueMedia`, a removal from the
 * grid to `dequeueMedia`. The changed list then flows back to the grid, to the limits and to
 * `onMediaUpdateSuccess`.
 */
import { memo, useEffect } from 'react'
import { Platform, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import { MediaGrid } from './media-grid'
import type { MediaItem } from './media-item'
import { MediaPicker } from './media-picker'
import { useMediaLimit } from './use-media-limit'
import { useMediaQueue } from './use-media-queue'

/** The button follows the grid above it. */
const GLIDE_MS = Platform.OS === 'android' ? 75 : 150

interface Props {
  appointmentId: number
  /**
   * If left out, the defaults of `useMediaLimit` hold.
   */
  maximum?: { photo: number; video: number }
  showEmptyStateMessage?: boolean
  enableBackground?: boolean
  enableBorders?: boolean
  canUpload?: boolean
  onMediaUpdateSuccess?: (media: MediaItem[]) => void
}

const MediaBox = ({
  appointmentId,
  maximum,
  showEmptyStateMessage = false,
  enableBackground = false,
  enableBorders = false,
  canUpload = true,
  onMediaUpdateSuccess,
}: Props) => {
  const { mediaList, enqueueMedia, dequeueMedia, isMediaLoading } = useMediaQueue({ appointmentId })
  // Until both lists have loaded, `mediaList` lacks what the service keeps and the counts are too
  // low. The add button therefore waits for `isMediaLoading` as well.
  const { isPhotoLimitReached, isVideoLimitReached, isMediaLimitReached } = useMediaLimit({ mediaList, maximum })

  // Runs after the first drawing and after each change of the list, so the callback also gets
  // lists with items that are still loading.
  useEffect(() => onMediaUpdateSuccess?.(mediaList), [mediaList, onMediaUpdateSuccess])

  return (
    <View
      style={tw`rounded-medium border ${enableBorders ? 'border-black-5 p-4' : 'border-transparent'} ${enableBackground ? 'bg-light' : ''}`}
    >
      <View testID="MediaGridContainer">
        <MediaGrid
          appointmentId={appointmentId}
          media={mediaList}
          onMediaRemove={dequeueMedia}
          allowEmptyState={showEmptyStateMessage}
          isMediaLoading={isMediaLoading}
          enableBorders={enableBorders}
        />
      </View>
      <Fade inMs={0} glideMs={GLIDE_MS} testID="MediaPickerContainer">
        <MediaPicker
          testID="MediaPicker"
          appointmentId={appointmentId}
          isVideoOptionDisabled={isVideoLimitReached}
          isPhotoOptionDisabled={isPhotoLimitReached}
          isAddMediaButtonDisabled={!canUpload || isMediaLimitReached || isMediaLoading}
          onSelected={([item]) => item && void enqueueMedia(item)}
        />
      </Fade>
    </View>
  )
}

/** The photos and videos of an appointment, and the way to add some. It is drawn anew for another appointment only. */
export const MediaUploadContainer = memo(
  function MediaUploadContainer(props: Props) {
    // The key makes React mount a new box for another appointment, so the `added` and `removed` of
    // the queue don't carry over from one to the next.
    return <MediaBox key={props.appointmentId} {...props} />
  },
  (before, after) => before.appointmentId === after.appointmentId,
)
