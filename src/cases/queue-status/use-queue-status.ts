import { useEffect, useEffectEvent, useState } from 'react'
import type { QueueStatus } from '~/packages/constants'
import { userToken } from '~/packages/service-access'
import { listenToQueue } from './listen-to-queue'

/**
 * The latest news of a pet's place in the queue; nothing until it changes for the first time, nor once the appointment
 * was loaded with another `loadedStatus`, which is newer.
 */
export const useQueueStatus = (animalId: number, isWaiting: boolean, loadedStatus?: QueueStatus | null) => {
  const [news, setNews] = useState<{ animalId: number; loadedStatus: typeof loadedStatus; status: QueueStatus }>()
  const receive = useEffectEvent((status: QueueStatus) => setNews({ animalId, loadedStatus, status }))

  useEffect(() => {
    if (!isWaiting) return
    let isOver = false
    let stop: (() => void) | undefined
    void userToken.get().then(token => {
      if (token && !isOver) stop = listenToQueue(token, animalId, status => receive(status))
    })
    return () => {
      isOver = true
      stop?.()
    }
  }, [animalId, isWaiting])

  return news?.animalId === animalId && news.loadedStatus === loadedStatus ? news.status : undefined
}
