/*
 * Shows one feed of content cards as a list that can be pulled to refresh, or a centred text when
 * the feed is empty. The caller picks the feed by name and supplies the row component, which rowOf
 * builds from a card component. Rows that scroll into view are logged as impressions, and the
 * sign-in check runs on opening.
 */
import { useCallback, type ComponentType } from 'react'
import { View } from 'react-native'
import { useTranslation, type PlainTextKey } from '~/packages/localisation'
import { useCheckDeeplinkAuth } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { SectionFlashList, useOneAtATime } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { useContentCards, useLogImpressions, type ContentCard } from '~/src/content-cards'

interface RowProps {
  item: ContentCard
  index: number
}

/** The rows of a list, each drawn by the same card as on Home. */
export const rowOf = (CardView: ComponentType<{ card: ContentCard; index: number }>) =>
  function CardRow({ item, index }: RowProps) {
    // Call rowOf once, outside any component: each call makes a new component type, and a new type
    // on every render would make React mount the rows afresh.
    return (
      <View style={tw`px-5`}>
        <CardView card={item} index={index} />
      </View>
    )
  }

interface Props {
  feed: 'specialOfferCards' | 'vetTipsCards' | 'healthCheckCards'
  Row: ComponentType<RowProps>
  /** Said when there are none. */
  emptyText: PlainTextKey
  /** The list shows from the start that it loads. */
  isLoadingFirst?: boolean
  /** Its parts are named after it. */
  testID: string
}

interface Seen {
  item: string | ContentCard
  isViewable: boolean
}

/** All cards of one kind, for whichever pet. */
export const CardListScreen = ({ feed, Row, emptyText, isLoadingFirst = false, testID }: Props) => {
  const { t } = useTranslation()
  // The value of feed is the key that is read, so 'vetTipsCards' takes that list out of the hook's
  // result and names it cards.
  const { [feed]: cards, refetchCards } = useContentCards()
  const { logImpression } = useLogImpressions()
  const { isLoading: isCheckingAuth } = useCheckDeeplinkAuth()
  const [refresh, isRefreshing] = useOneAtATime(refetchCards)

  const logSeen = useCallback(
    ({ changed }: { changed: Seen[] }) => {
      // The event reports rows that leave the view as well, and these are passed over. An item may
      // also be a plain string, which has no id to log.
      for (const { item, isViewable } of changed) if (isViewable && typeof item !== 'string') logImpression(item.id)
    },
    [logImpression],
  )

  // The empty state has no list and so no pull to refresh; the list takes over once the feed holds
  // a card.
  if (cards.length === 0)
    return (
      <View testID={`${testID}NotAvailableState`} style={tw`flex-1 items-center justify-center bg-main px-6`}>
        <Typography text={t(emptyText)} textAlign="center" />
      </View>
    )
  return (
    <View style={tw`flex-1 bg-main`}>
      <SectionFlashList
        testID={`${testID}List`}
        data={cards}
        ListItemComponent={Row}
        ListDivider={<></>}
        onPullToRefresh={() => void refresh()}
        refreshing={(isLoadingFirst && isCheckingAuth) || isRefreshing}
        contentContainerStyle="pb-2 pt-2"
        flashListProps={{ onViewableItemsChanged: logSeen, keyExtractor: card => (card as ContentCard).id }}
      />
    </View>
  )
}
