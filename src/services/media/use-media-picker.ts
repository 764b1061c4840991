/*
 * Opens the library or the camera and prepares what was picked for sending. Both ways end in
 * `process`, which shrinks photos, has `processAssets` check the result and counts as running work
 * of the appointment. The library asks for permission only after the picker has failed for want of
 * it; the camera asks beforehand.
 */
import { t } from '~/packages/localisation'
import { mediaPicker, PhotosNotAllowedError, type PickedFile } from '~/packages/platform/media-picker'
import { usePermissions } from '~/src/identity'
import { countWork } from './running-work'
import { useMediaHandler } from './use-media-handler'
import { isValidPhotoType, MAX_VIDEO_DURATION } from './validate-media'

/** Enough for a vet, and quickly sent. */
const LONGEST_SIDE_PX = 1024

/**
 * Videos and files of other types pass unchanged. The check comes after this step, so it judges
 * the shrunk photo and not the picked one.
 */
const shrink = async (file: PickedFile) =>
  isValidPhotoType({ name: file.name, fileType: file.type }) ? mediaPicker.shrinkPhoto(file, LONGEST_SIDE_PX) : file

interface Props {
  appointmentId: number
  isVideoOptionDisabled: boolean
  isPhotoOptionDisabled: boolean
}

/** The owner's camera and photos. Each gives what was picked, or an empty list. */
export const useMediaPicker = ({ appointmentId, isVideoOptionDisabled, isPhotoOptionDisabled }: Props) => {
  const { requestPermission } = usePermissions()
  const { processAssets } = useMediaHandler()

  /** A large photo takes a second. Who goes on meanwhile would leave it behind. */
  const process = (files: PickedFile[]) =>
    countWork(appointmentId, async () => processAssets(await Promise.all(files.map(shrink))))

  const openLibrary = async () => {
    try {
      // The outer `await` keeps a rejection of `process` inside this `try`; a bare `return` would
      // let it slip past the `catch`.
      return await process(
        await mediaPicker.openLibrary(isVideoOptionDisabled ? 'photo' : isPhotoOptionDisabled ? 'video' : 'mixed'),
      )
    } catch (error) {
      // Other errors go on to the caller, where `MediaPicker` reports them.
      if (!(error instanceof PhotosNotAllowedError)) throw error
      await requestPermission('media_library', {
        title: t('utilities.permissions.enable_access_media_title'),
        message: t('utilities.permissions.enable_access_media_caption'),
      })
      // Even if the permission is granted now, nothing was picked: the owner has to choose the
      // library again.
      return []
    }
  }

  const openCamera = async (mediaType: 'photo' | 'video') => {
    const isAllowed =
      !mediaPicker.needsCameraPermission ||
      (await requestPermission('camera', {
        title: t('utilities.permissions.enable_access_camera_title'),
        message: t('utilities.permissions.enable_access_camera_message'),
      }))
    // `process` begins once the camera has given its files, so the time spent filming doesn't
    // count as running work.
    return isAllowed ? process(await mediaPicker.openCamera(mediaType, MAX_VIDEO_DURATION)) : []
  }

  return { openLibrary, openCamera }
}
