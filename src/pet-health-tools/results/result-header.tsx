import type { RefObject } from 'react'
import type { FlatList } from 'react-native'
import { Typography } from '~/packages/ui-kit/atoms'
import { ToolHeader } from '../tool-header'
import type { ResultCard } from './result-card'

interface Props {
  currentIndex: number
  titles: string[]
  flatListRef: RefObject<FlatList<ResultCard> | null>
  onClose: () => void
}

export const ResultHeader = ({ currentIndex, titles, flatListRef, onClose }: Props) => (
  <ToolHeader
    testID="ResultHeader"
    backTestID="ResultHeaderBack"
    closeTestID="ResultHeaderClose"
    onBack={
      currentIndex > 0
        ? () => flatListRef.current?.scrollToIndex({ index: currentIndex - 1, animated: true })
        : undefined
    }
    onClose={onClose}
  >
    <Typography
      type="h3"
      text={titles[currentIndex] ?? ''}
      textAlign="center"
      maxFontSizeMultiplier={1.2} // as in all headers
    />
  </ToolHeader>
)
