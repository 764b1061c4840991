/*
 * Wraps the photo mutations of one appointment so that callers needn't read their result objects.
 * An upload gives an id or throws, a removal gives true or false, and a failure is told to the
 * owner before either ends.
 */
import { useMemo } from 'react'
import { isGone } from './is-gone'
import { useDeletePhotoMutation, useUploadPhotoMutation } from './media-api'
import type { MediaItem } from './media-item'
import { useMediaFailures } from './use-media-failures'

/** Sends and removes photos, and tells the owner what failed. */
export const usePhotoHandler = ({ appointmentId }: { appointmentId: number }) => {
  // Components that use the same fixed key share the state of this mutation.
  const [upload] = useUploadPhotoMutation({ fixedCacheKey: 'upload_image_mutation_cache_key' })
  const [remove] = useDeletePhotoMutation({ fixedCacheKey: 'remove_image_mutation_cache_key' })
  const { showUploadFailure, showServerUnreachable } = useMediaFailures()

  return useMemo(
    () => ({
      /** Gives the service's id. */
      uploadPhoto: async (photo: MediaItem) => {
        const { data, error } = await upload({ appointmentId, photo })
        if (data) return data.id
        showUploadFailure(error)
        // The owner has been told by now; the throw lets `enqueueMedia` take the item off its
        // list.
        throw new Error(JSON.stringify(error))
      },
      /** Whether it is gone. */
      deletePhoto: async (photoId: number) => {
        const { error } = await remove({ appointmentId, photoId })
        // An error that `isGone` accepts counts as success, as the aim is reached.
        if (!error || isGone(error)) return true
        showServerUnreachable(error)
        return false
      },
    }),
    [appointmentId, upload, remove, showUploadFailure, showServerUnreachable],
  )
}
