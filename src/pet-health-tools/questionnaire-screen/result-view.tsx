/*
 * Shows a result as a row of cards to swipe through, with a header, a footer and dots that follow
 * the position. The cards are made from the tool, the result and the pet, and their number sets
 * the length of the dots and the footer's count. Header, footer, carousel and back key work on the
 * same list through one shared ref.
 */
import { useMemo, useRef } from 'react'
import type { FlatList } from 'react-native'
import { formatLongDate } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { PaginationDots, ScrollableShadedWrapper } from '~/packages/ui-kit'
import { Fade } from '~/packages/ui-kit/atoms'
import type { QuestionnaireTool, ResultCard } from '../results/result-card'
import { ResultCarousel } from '../results/result-carousel'
import { ResultFooter } from '../results/result-footer'
import { ResultHeader } from '../results/result-header'
import { useGetResultCards } from '../results/use-get-result-cards'
import { useResultViewState } from '../results/use-result-view-state'
import { useResultViewBackHandler } from './use-result-view-back-handler'

interface Props {
  tool: QuestionnaireTool
  result: string
  animal: Animal
  goBackOnFinish?: boolean
  /** Of a stored result. */
  lastPerformedAt?: string | null
  /**
   * Offered only when lastPerformedAt is given, that is, for a stored result.
   */
  onPressCheckAgain: () => void
  closeBtnType?: 'close'
  onClose: () => void
}

export const ResultView = ({
  tool,
  result,
  animal,
  goBackOnFinish,
  lastPerformedAt,
  onPressCheckAgain,
  closeBtnType,
  onClose,
}: Props) => {
  const { getResultCards } = useGetResultCards()
  // Kept between renders, so scrolling doesn't rebuild the cards. They are made again when the
  // pet, the result, the date or the getter changes.
  const cards = useMemo(
    () =>
      getResultCards({
        tool,
        result,
        animal,
        lastPerformedAt: lastPerformedAt ? formatLongDate(lastPerformedAt) : undefined,
      }),
    [getResultCards, tool, result, animal, lastPerformedAt],
  )
  const flatListRef = useRef<FlatList<ResultCard>>(null)
  // The dots take currentIndex, whereas header, footer and back key take currentIndexState. The
  // two aren't interchangeable here.
  const { currentIndex, currentIndexState, onScroll } = useResultViewState({
    resultCards: cards,
    result,
    tool,
    flatListRef,
  })
  // From the card at index 2 the back key scrolls to index 1, and at index 0 it calls onClose.
  useResultViewBackHandler({ currentIndexState, flatListRef, onClose })

  // Titles get a capital first letter and keep the rest, so "next steps" becomes "Next steps". An
  // empty header stays empty.
  return (
    <ScrollableShadedWrapper
      testID="ResultView"
      scrollViewProps={{ bounces: false, overScrollMode: 'never' }}
      header={
        <ResultHeader
          currentIndex={currentIndexState}
          titles={cards.map(({ header }) => header.charAt(0).toUpperCase() + header.slice(1))}
          flatListRef={flatListRef}
          onClose={onClose}
        />
      }
      footer={
        <ResultFooter
          currentIndex={currentIndexState}
          flatListRef={flatListRef}
          count={cards.length}
          goBackOnFinish={goBackOnFinish}
          showCheckAgainButton={!!lastPerformedAt}
          onPressCheckAgain={onPressCheckAgain}
          closeBtnType={closeBtnType}
          tool={tool}
        />
      }
    >
      <Fade inMs={150} style={tw`grow`}>
        <ResultCarousel
          cards={cards}
          flatListRef={flatListRef}
          onScroll={onScroll}
          animal={animal}
          result={result}
          tool={tool}
        />
        <PaginationDots testID="ResultPaginationDots" currentIndex={currentIndex} count={cards.length} />
      </Fade>
    </ScrollableShadedWrapper>
  )
}
