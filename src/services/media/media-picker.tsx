/*
 * Offers a button and, behind it, a dialog with three sources: the camera for a photo, the camera
 * for a video, and the library. A choice closes the dialog, waits a moment and runs the matching
 * opener of `useMediaPicker`. What that gives, already shrunk and checked, goes to `onSelected`.
 * Sending it is left to the parent.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { BasicFramedList, Dialog, useDialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction } from '~/packages/ui-kit/molecules'
import type { MediaItem } from './media-item'
import { useMediaPicker } from './use-media-picker'

/** A phone opens nothing above a dialog that is still closing. */
const CLOSING_MS = 100

interface Props {
  appointmentId: number
  isAddMediaButtonDisabled: boolean
  isVideoOptionDisabled: boolean
  isPhotoOptionDisabled: boolean
  /** One item, or none. */
  onSelected: (media: MediaItem[]) => void
  testID?: string
}

/** The button that adds a photo or video, and the choice of where it comes from. */
export const MediaPicker = ({
  appointmentId,
  isAddMediaButtonDisabled,
  isVideoOptionDisabled,
  isPhotoOptionDisabled,
  onSelected,
  testID,
}: Props) => {
  const { t } = useTranslation()
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  // The limits go to the hook as well as to the two camera entries. The library entry stays
  // enabled, so the hook has to narrow what the library offers: with the video limit reached, it
  // opens for photos only.
  const { openLibrary, openCamera } = useMediaPicker({ appointmentId, isVideoOptionDisabled, isPhotoOptionDisabled })

  // Gives a press handler instead of opening at once, so that each entry can bind its own opener.
  // The dialog is told to close first, and the opener starts from a timer after `CLOSING_MS`.
  const pickFrom = (open: () => Promise<MediaItem[]>) => () => {
    closeDialog()
    setTimeout(() => {
      // Nobody awaits what a timer starts, so a rejection has to be caught here. As `catch` stands
      // behind `then`, it also reports what `onSelected` throws. A refused file or a missing
      // permission is no error: it reaches `onSelected` as an empty list.
      open()
        .then(onSelected)
        .catch((error: unknown) => Sentry.captureException(error, { extra: { place: 'MediaPicker' } }))
    }, CLOSING_MS)
  }

  return (
    <View testID={testID}>
      <Button
        testID="AddMediaButton"
        type="tertiary"
        text={t('components.media.add_media_button')}
        icon={{ key: 'AddImageIcon', position: 'left' }}
        disabled={isAddMediaButtonDisabled}
        onPress={openDialog}
      />
      <Typography text={`(${t('components.media.add_media_button_description')})`} textAlign="center" />
      <Dialog
        testID="AddMediaDialog"
        visible={dialogVisible}
        title={t('components.media.add_media_button')}
        secondaryAction={{ text: t('global.cancel'), onPress: closeDialog }}
        onEscape={closeDialog}
      >
        <View>
          <BasicFramedList>
            <ListItemAction
              testID="MediaPickerOptionCamera"
              primaryLabel={t('components.media.take_new_photo_button')}
              disabled={isPhotoOptionDisabled}
              onPress={pickFrom(() => openCamera('photo'))}
            />
            <ListItemAction
              testID="MediaPickerOptionVideo"
              primaryLabel={t('components.media.record_new_video_button')}
              value={t('components.media.video_max_duration')}
              disabled={isVideoOptionDisabled}
              onPress={pickFrom(() => openCamera('video'))}
            />
            <ListItemAction
              testID="MediaPickerOptionLibrary"
              primaryLabel={t('components.media.choose_from_library_button')}
              onPress={pickFrom(openLibrary)}
            />
          </BasicFramedList>
        </View>
      </Dialog>
    </View>
  )
}
