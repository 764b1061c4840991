import { useEffect, useState } from 'react'
import type { QueueStatus } from '~/packages/constants'
import { userToken } from '~/packages/service-access'
import { listenToQueue } from './listen-to-queue'

/** The latest news of a pet's place in the queue; nothing until it changes for the first time. */
export const useQueueStatus = (animalId: number, isWaiting: boolean) => {
  const [news, setNews] = useState<{ animalId: number; status: QueueStatus }>()

  useEffect(() => {
    if (!isWaiting) return
    let isOver = false
    let stop: (() => void) | undefined
    void userToken.get().then(token => {
      if (token && !isOver) stop = listenToQueue(token, animalId, status => setNews({ animalId, status }))
    })
    return () => {
      isOver = true
      stop?.()
    }
  }, [animalId, isWaiting])

  return news?.animalId === animalId ? news.status : undefined
}
