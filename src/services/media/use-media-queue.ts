/*
 * Keeps an appointment's media list right while uploads and removals run, and gives the functions
 * that start them. Two queries bring the service's lists, `added` and `removed` note what happened
 * here since, and `shownMedia` merges the four into `mediaList`. When the outcome of a request is
 * uncertain, the list concerned is fetched again. All of it runs inside `countWork`, so the
 * appointment counts as busy until that fetch has ended too.
 */
import type { Action, ThunkDispatch } from '@reduxjs/toolkit'
import { useCallback, useEffect, useMemo, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { mediaPicker } from '~/packages/platform/media-picker'
import { mediaApi, useFetchPhotosQuery, useFetchVideosQuery } from './media-api'
import type { MediaItem } from './media-item'
import { countWork } from './running-work'
import { shownMedia, type AddedMedium } from './shown-media'
import { useMediaFailures } from './use-media-failures'
import { usePhotoHandler } from './use-photo-handler'
import { useVideoHandler } from './use-video-handler'

const anew = { refetchOnMountOrArgChange: true }

interface ListQuery {
  currentData?: MediaItem[]
  isSuccess: boolean
  isFetching: boolean
  startedTimeStamp?: number
}

/**
 * An `askedAt` of 0 makes `shownMedia` keep whatever was added here. A photo that arrived at 500
 * stays with a list asked for at 400 and during a refetch; a finished list asked for at 600
 * decides by itself.
 */
const useListing = ({ currentData: media, isSuccess, isFetching, startedTimeStamp = 0 }: ListQuery) => {
  const askedAt = isSuccess && !isFetching ? startedTimeStamp : 0
  return useMemo(() => ({ media, askedAt }), [media, askedAt])
}

/** Copies of picked files, which go once nothing draws them any more. */
const useOwnCopies = () => {
  const isShown = useRef(true)
  const copies = useState(() => new Set<string>())[0]
  useEffect(() => {
    // React may clean up an effect and run it again on the same component, as strict mode does in
    // development, so the flag has to be set anew.
    isShown.current = true
    return () => {
      isShown.current = false
      copies.forEach(mediaPicker.discard)
    }
  }, [copies])

  // After unmounting, the cleanup has already run and would miss a late copy, so that one is
  // discarded at once.
  const keepWhileShown = useCallback(
    (uri: string) => void (isShown.current ? copies.add(uri) : mediaPicker.discard(uri)),
    [copies],
  )
  return { isShown, keepWhileShown }
}

/** The photos and videos of an appointment, with those on their way. */
export const useMediaQueue = ({ appointmentId }: { appointmentId: number }) => {
  const photoQuery = useFetchPhotosQuery({ appointmentId }, anew)
  const videoQuery = useFetchVideosQuery({ appointmentId }, anew)
  const { uploadPhoto, deletePhoto } = usePhotoHandler({ appointmentId })
  const { uploadVideo, deleteVideo } = useVideoHandler({ appointmentId })
  const { showServerUnreachable } = useMediaFailures()
  const dispatch = useDispatch<ThunkDispatch<unknown, unknown, Action>>()
  const { isShown, keepWhileShown } = useOwnCopies()

  const photos = useListing(photoQuery)
  const videos = useListing(videoQuery)
  const [added, setAdded] = useState<AddedMedium[]>([])
  // The type belongs to the identity: a photo and a video may have the same number.
  const [removed, setRemoved] = useState<Pick<MediaItem, 'id' | 'type'>[]>([])
  const mediaList = useMemo(() => shownMedia({ photos, videos, added, removed }), [photos, videos, added, removed])

  // If both lists fail, the owner sees one dialog, for the photos.
  const failure = photoQuery.error ?? videoQuery.error
  useEffect(() => {
    if (failure) showServerUnreachable(failure)
  }, [failure, showServerUnreachable])

  const listAgain = useCallback(
    (type: MediaItem['type']) => {
      const list = type === 'photo' ? mediaApi.endpoints.fetchPhotos : mediaApi.endpoints.fetchVideos
      // `forceRefetch` asks although a list is cached, and `subscribe: false` leaves no
      // subscription behind. A failed request resolves with its error, so awaiting it doesn't
      // throw.
      return dispatch(list.initiate({ appointmentId }, { subscribe: false, forceRefetch: true }))
    },
    [appointmentId, dispatch],
  )

  const enqueueMedia = useCallback(
    (item: MediaItem) =>
      countWork(appointmentId, async () => {
        setAdded(media => [...media, { ...item, isLoading: true }])
        let mayHaveArrived = false
        try {
          const id = await (item.type === 'photo' ? uploadPhoto : uploadVideo)(item)
          // Taken from the device's clock, like the `startedTimeStamp` it is compared with.
          const arrived = { id, isLoading: false, arrivedAt: Date.now() }
          // The item is found by its id from picking, which the service's id replaces here.
          setAdded(media => media.map(medium => (medium.id === item.id ? { ...medium, ...arrived } : medium)))
        } catch {
          // The owner was told, or took it back. The service may have it all the same, if only its answer got lost.
          mayHaveArrived = true
          setAdded(media => media.filter(({ id }) => id !== item.id))
        }
        // Must come after the upload: with the screen gone this discards the file, which the
        // upload still has to read.
        keepWhileShown(item.url)
        // Another screen may show the appointment by now.
        if (mayHaveArrived || !isShown.current) await listAgain(item.type)
      }),
    [appointmentId, uploadPhoto, uploadVideo, keepWhileShown, isShown, listAgain],
  )

  /** Whether it is gone. */
  const dequeueMedia = useCallback(
    (id: number, type: MediaItem['type']) =>
      countWork(appointmentId, async () => {
        const isGone = await (type === 'photo' ? deletePhoto : deleteVideo)(id)
        // For a video on its way, `id` is the time of picking as a number. `isSameMedium` compares
        // ids as strings, so it still matches.
        if (isGone) setRemoved(media => [...media, { id, type }])
        else await listAgain(type) // it may be gone, and only the answer got lost
        return isGone
      }),
    [appointmentId, deletePhoto, deleteVideo, listAgain],
  )

  // `isLoading` is true for a first load only, so the tiles stay visible during a refetch.
  return { mediaList, enqueueMedia, dequeueMedia, isMediaLoading: photoQuery.isLoading || videoQuery.isLoading }
}
