import type { RefObject } from 'react'
import type { FlatList } from 'react-native'
import { useBackKey } from '~/packages/navigation'
import type { ResultCard } from '../results/result-card'

interface Shown {
  currentIndexState: number
  flatListRef: RefObject<FlatList<ResultCard> | null>
  onClose: () => void
}

/** Back shows the card before, and closes the result on its first one. */
export const useResultViewBackHandler = ({ currentIndexState, flatListRef, onClose }: Shown) =>
  useBackKey(() => {
    if (currentIndexState === 0) onClose()
    else flatListRef.current?.scrollToIndex({ index: currentIndexState - 1, animated: true })
  })
