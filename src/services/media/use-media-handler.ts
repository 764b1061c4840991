/*
 * Turns files from the system's picker into media items and checks them before they are sent.
 * `processAssets` formats the files, validates the first and gives it back in a list, or gives an
 * empty list. For a refused file it also plans a dialog with the reason.
 */
import { t } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import type { PickedFile } from '~/packages/platform/media-picker'
import type { MediaItem } from './media-item'
import { isValidVideoType, validateMedia, type MediaErrorType } from './validate-media'

/** The system's picker slides away meanwhile. */
const DIALOG_DELAY_MS = 250

/**
 * The id is the time of picking in milliseconds, as a string, until the service gives its own.
 * What isn't a valid video is taken for a photo at first: a GIF becomes a 'photo' here and is
 * refused by `validateMedia` afterwards.
 */
const asItem = ({ uri, name, type: fileType, sizeBytes, durationSeconds }: PickedFile): MediaItem => {
  const now = new Date()
  return {
    id: String(now.getTime()),
    name,
    url: uri,
    type: isValidVideoType({ name, fileType }) ? 'video' : 'photo',
    isLoading: false,
    uploadedAt: now.toISOString(),
    fileSize: sizeBytes,
    fileType,
    duration: durationSeconds,
  }
}

export const formatAssets = (files: PickedFile[] = []) => files.map(asItem)

/**
 * With `satisfies`, a new `MediaErrorType` without texts here doesn't compile.
 */
const explanations = {
  PHOTO_TOO_LARGE: {
    title: 'components.media.upload_photo_file_too_large_title',
    message: 'components.media.upload_photo_file_too_large_caption',
  },
  VIDEO_TOO_LONG: {
    title: 'components.media.upload_video_file_too_long_title',
    message: 'components.media.upload_video_file_too_long_caption',
  },
  INVALID_FILE_TYPE: {
    title: 'components.media.upload_invalid_file_type_title',
    message: 'components.media.upload_invalid_file_type_caption',
  },
} as const satisfies Record<MediaErrorType, object>

/** Lets through what can be sent, and tells the owner why something can't. */
export const useMediaHandler = () => {
  const { showConfirm } = useGlobalDialog()

  const processAssets = (files?: PickedFile[]): MediaItem[] => {
    // Only the first file counts. Without files there is no item, and the result is an empty list
    // without a dialog.
    const [item] = formatAssets(files)
    if (!item) return []
    const result = validateMedia(item)
    if (result.isValid) return [item]

    const { title, message } = explanations[result.errorType]
    setTimeout(
      () => showConfirm({ title: t(title), message: t(message), buttonText: t('components.media.got_it_button') }),
      DIALOG_DELAY_MS,
    )
    return []
  }

  return { processAssets }
}
