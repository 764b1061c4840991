import { memo, type ReactNode } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { useOneAtATime } from '~/packages/ui-kit'
import { Fade, Icon, layVeil, LoadingSpinner, Pill, Touchable, Video } from '~/packages/ui-kit/atoms'
import { formatDuration } from './format-duration'
import type { MediaItem } from './media-item'
import { reportFaultyVideo } from './report-faulty-video'

const GridItemDuration = ({ duration, testID }: { duration: number; testID: string }) => (
  <View testID={`${testID}-container`} pointerEvents="none" style={tw`absolute left-1 top-1.5`}>
    <Pill
      testID={`${testID}-text`}
      text={formatDuration(duration)}
      size="small"
      containerStyle="border-transparent bg-black-1 px-2"
      textStyle="text-white-1"
    />
  </View>
)

const GridItemRemoveButton = ({ onPress, testID }: { onPress: () => void; testID: string }) => {
  const { t } = useTranslation()
  return (
    <View
      testID={`${testID}-container`}
      style={tw`absolute right-1 top-1 h-6 w-6 items-center justify-center rounded-full bg-black-1`}
    >
      <Touchable
        testID={testID}
        accessibilityRole="button"
        accessibilityLabel={t('global.remove')}
        onPress={onPress}
        style={tw`-m-2.5 p-3.5`}
      >
        <Icon testID={`${testID}-icon`} icon="CancelIcon" size={16} fill={colors.white[1]} />
      </Touchable>
    </View>
  )
}

const GridItemLoadingSpinner = ({ testID }: { testID: string }) => (
  <View
    testID={`${testID}-container`}
    pointerEvents="none"
    style={tw`absolute inset-0 items-center justify-center rounded-small bg-backdrop`}
  >
    <LoadingSpinner testID={`${testID}-spinner`} size={20} fill={colors.white[1]} />
  </View>
)

const GridItemPlayButton = ({ hidden, testID }: { hidden: boolean; testID: string }) =>
  hidden ? null : (
    <View testID={`${testID}-container`} pointerEvents="none">
      <Icon testID={`${testID}-icon`} icon="PlayIcon" size={24} fill={colors.white[1]} />
    </View>
  )

interface TileProps {
  label: string
  isLoading: boolean
  onMediaRemovePress: () => void
  onMediaPress: () => void
}

const Tile = ({
  picture,
  label,
  onMediaPress,
  testID,
  children,
}: Pick<TileProps, 'label' | 'onMediaPress'> & { picture: ReactNode; testID: string; children?: ReactNode }) => (
  <>
    {picture}
    <Touchable
      testID={testID}
      activeOpacity={1}
      accessibilityRole="button"
      accessibilityLabel={label}
      onPress={onMediaPress}
      style={tw`grow items-center justify-center`}
    >
      {children}
    </Touchable>
  </>
)

const GridItemPhoto = ({ photo, isLoading, onMediaRemovePress, ...tile }: TileProps & { photo: MediaItem }) => {
  const testID = `MediaGridItem-${photo.id}`
  return (
    <>
      <Tile
        {...tile}
        testID={`MediaGridItemPhoto-${photo.id}`}
        picture={<Image source={{ uri: photo.url }} style={StyleSheet.absoluteFill} />}
      />
      {isLoading ? (
        <GridItemLoadingSpinner testID={`${testID}-loading`} />
      ) : (
        <GridItemRemoveButton onPress={onMediaRemovePress} testID={`${testID}-removeButton`} />
      )}
    </>
  )
}

/** Its upload may take long, so it can be taken back meanwhile. */
const GridItemVideo = ({ video, isLoading, onMediaRemovePress, ...tile }: TileProps & { video: MediaItem }) => {
  const testID = `MediaGridItem-${video.id}`
  const videoTestID = `MediaGridItemVideo-${video.id}`
  return (
    <>
      <Tile
        {...tile}
        testID={videoTestID}
        picture={
          <Video
            uri={video.url}
            fit="cover"
            onError={message => reportFaultyVideo(message, video.url)}
            style={StyleSheet.absoluteFill}
          />
        }
      >
        <GridItemPlayButton hidden={isLoading} testID={`${videoTestID}-playButton`} />
      </Tile>
      {isLoading && <GridItemLoadingSpinner testID={`${testID}-loading`} />}
      {!isLoading && !!video.duration && (
        <GridItemDuration duration={video.duration} testID={`${videoTestID}-duration`} />
      )}
      <GridItemRemoveButton onPress={onMediaRemovePress} testID={`${testID}-removeButton`} />
    </>
  )
}

interface Props {
  item: MediaItem
  /** From 0. */
  position: number
  onMediaRemovePress: (item: MediaItem) => Promise<boolean>
  onMediaPress: (item: MediaItem, position: number) => void
}

/** One cell of the grid. It is drawn anew only when its own photo or video changes. */
export const GridItemWrapper = memo(function GridItemWrapper({
  item,
  position,
  onMediaRemovePress,
  onMediaPress,
}: Props) {
  const { t } = useTranslation()
  const [remove, isRemoving] = useOneAtATime(async () => {
    const isGone = await onMediaRemovePress(item)
    if (isGone) layVeil() // the next one takes its place, under the finger
  })

  const isLoading = item.isLoading || isRemoving
  const tile = {
    label: `${t('global.images')} ${position + 1}`,
    isLoading,
    onMediaRemovePress: () => void remove(),
    onMediaPress: () => !isLoading && onMediaPress(item, position),
  }
  return (
    <Fade role="listitem" testID={`MediaGridItem-${item.id}`} style={tw`aspect-square w-1/3 p-1`}>
      <View style={tw`absolute inset-x-1 bottom-0.5 top-1.5 rounded-small bg-black-4 opacity-50`} />
      <View testID="MediaGridItemWrapper" style={tw`grow overflow-hidden rounded-small`}>
        {item.type === 'video' ? <GridItemVideo {...tile} video={item} /> : <GridItemPhoto {...tile} photo={item} />}
      </View>
    </Fade>
  )
})
