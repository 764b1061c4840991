/*
 * Sends a video in steps: it gets an id and an address from the service, transfers the file there
 * and reports how it went. `uploads` holds the state of each running upload, through which
 * `deleteVideo` can stop it halfway. The stopped `send` then fails and removes from the service
 * what it had begun. A refused transfer gets one more attempt with a new address.
 */
import { useMemo, useState } from 'react'
import { mediaPicker } from '~/packages/platform/media-picker'
import { UPLOAD_REFUSED, useUploadVideoByUrlMutation } from '../video-upload-api'
import { isGone } from './is-gone'
import { useDeleteVideoMutation, useGetUrlToUploadVideoMutation, useUpdateVideoStatusMutation } from './media-api'
import type { MediaItem } from './media-item'
import { useMediaFailures } from './use-media-failures'

interface Upload {
  /** The owner took the video back. */
  isRemoved: boolean
  /**
   * Missing until the transfer begins; a removal before that shows in `isRemoved` alone.
   */
  transfer?: { abort: () => void }
}

/**
 * Aborting reaches only the transfer, so `send` asks here after its other waits.
 */
const stopIfRemoved = ({ isRemoved }: Upload) => {
  if (isRemoved) throw new Error('Upload request was aborted')
}

/**
 * `Object` makes null and undefined readable too, which then count as not refused.
 */
const isRefused = (error: unknown) => (Object(error) as { error?: unknown }).error === UPLOAD_REFUSED

/** Sends and removes videos, and tells the owner what failed. */
export const useVideoHandler = ({ appointmentId }: { appointmentId: number }) => {
  const [getUrl] = useGetUrlToUploadVideoMutation({ fixedCacheKey: 'get_url_to_upload_video_mutation_cache_key' })
  const [transfer] = useUploadVideoByUrlMutation({ fixedCacheKey: 'upload_video_mutation_cache_key' })
  const [updateStatus] = useUpdateVideoStatusMutation({ fixedCacheKey: 'update_video_status_mutation_cache_key' })
  const [remove] = useDeleteVideoMutation({ fixedCacheKey: 'remove_video_mutation_cache_key' })
  const { showUploadFailure, showServerUnreachable } = useMediaFailures()
  /** By the id that a video has until it has arrived. */
  const uploads = useState(() => new Map<string, Upload>())[0]

  return useMemo(() => {
    const send = async (video: MediaItem, upload: Upload) => {
      const request = getUrl({ appointmentId, mimeType: video.fileType ?? '', duration: video.duration ?? 0 })
      // Stands before the `try`: if this fails there is no `videoId` yet, and so nothing to report
      // or remove.
      const { id: videoId, url } = await request.unwrap()
      request.reset() // whoever knows the address may write there
      try {
        stopIfRemoved(upload)
        const file = await mediaPicker.readFile(video.url)
        stopIfRemoved(upload)
        const sending = transfer({ url, video: file })
        // Stored before the wait, or `deleteVideo` would find nothing to abort.
        upload.transfer = sending
        await sending.unwrap()
        await updateStatus({ appointmentId, videoId, success: true }).unwrap()
        // The owner may take the video back during the status report, when the transfer is already
        // over. Throwing here leads to the `catch`, which removes it.
        stopIfRemoved(upload)
        return String(videoId)
      } catch (error) {
        // Not unwrapped, so a failing report doesn't replace the error that is thrown below. It is
        // awaited only for a video taken back, whose removal has to follow the report.
        const reported = updateStatus({ appointmentId, videoId, success: false })
        if (upload.isRemoved) {
          await reported
          await remove({ appointmentId, videoId })
        }
        throw error
      }
    }

    return {
      /** Gives the service's id. */
      uploadVideo: async (video: MediaItem) => {
        const upload: Upload = { isRemoved: false }
        uploads.set(String(video.id), upload)
        try {
          // The second `send` starts from the beginning, with a new id and address. If it is
          // refused as well, the error goes to the outer `catch`, so the owner sees one dialog for
          // both attempts.
          return await send(video, upload).catch((error: unknown) => {
            // The address may have expired: a new one takes the video.
            if (isRefused(error) && !upload.isRemoved) return send(video, upload)
            throw error
          })
        } catch (error) {
          // Who took the video back expects no message about it.
          if (!upload.isRemoved) showUploadFailure(error)
          throw error
        } finally {
          uploads.delete(String(video.id))
        }
      },
      /** Whether it is gone. One that is still on its way is stopped, and removed when that has ended. */
      deleteVideo: async (id: number) => {
        const upload = uploads.get(String(id))
        if (upload) {
          // Set before aborting, so that the `catch` in `send` knows why the transfer ended.
          upload.isRemoved = true
          upload.transfer?.abort()
          // Doesn't wait for the upload to end, so the video leaves the list at once.
          return true
        }
        const { error } = await remove({ appointmentId, videoId: id })
        if (!error || isGone(error)) return true
        showServerUnreachable(error)
        return false
      },
    }
  }, [appointmentId, uploads, getUrl, transfer, updateStatus, remove, showUploadFailure, showServerUnreachable])
}
