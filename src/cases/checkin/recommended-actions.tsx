/*
 * Lists the recommendations that follow the last answer and offers the way home. A view is
 * reported once per title and a click on each press. Opening an entry also closes the check-in,
 * before or after depending on where it leads, and `closeWithAnimation` is awaited so that
 * navigation does not overlap with the closing.
 */
import { useEffect, useRef } from 'react'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { navigate, openLink, resetToHome } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { BasicFramedList, COLUMN } from '~/packages/ui-kit'
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { CheckinRecommendation } from './checkin-record'
import type { CheckinFlow } from './use-checkin-flow'

/**
 * Maps a card type to its translation key and icon, as the two differ: `offer` reads its texts
 * under `offers`. `food` has no icon and shows none unless the card brings a picture.
 */
const looks = {
  food: { texts: 'food', icon: undefined },
  offer: { texts: 'offers', icon: 'DiscountsFill' },
  articles: { texts: 'articles', icon: 'ArticlesFill' },
} as const

/** "20%" is a discount of −20%. */
const asDiscount = (discount: string) => (discount.startsWith('-') ? discount : `-${discount}`)

/** What may help now that the questions are answered, and the way home. */
export const RecommendedActions = ({
  closeWithAnimation,
  furtherRecommendations,
}: Pick<CheckinFlow, 'closeWithAnimation' | 'furtherRecommendations'>) => {
  const { t } = useTranslation({ keyPrefix: 'features.checkin_flow.further_recommendations' })
  const titleOf = ({ type }: CheckinRecommendation) => t(`${looks[type].texts}.title`)

  // Lives as long as the component, so a title that goes and comes back is not reported twice.
  const tracked = useRef(new Set<string>())
  // Joined into one string, the titles are compared by value: a new array with the same titles
  // does not run the effect again. A title must not contain a line break itself.
  const titles = furtherRecommendations.map(titleOf).join('\n')
  useEffect(() => {
    for (const recommendation of titles.split('\n')) {
      // With no recommendations, splitting the empty string still gives one empty entry, which is
      // skipped here.
      if (!recommendation || tracked.current.has(recommendation)) continue
      tracked.current.add(recommendation)
      handleEventTracker('checkin_recommendation_view', { recommendation })
    }
  }, [titles])

  // An entry with neither a screen nor a link reports the click and leaves the check-in open.
  const open = async (recommendation: CheckinRecommendation) => {
    handleEventTracker('checkin_recommendation_click', { recommendationName: titleOf(recommendation) })
    const { navigationScreen, url } = recommendation
    if (navigationScreen) {
      // The dialog's route goes first, so that the list opens directly above the screen below the
      // check-in.
      await closeWithAnimation()
      navigate(navigationScreen)
    } else if (url) {
      // Here the check-in stays until `openLink` has settled; if that rejects, it is not closed.
      await openLink(url, { dismissButtonStyle: 'done' })
      await closeWithAnimation()
    }
  }

  const goHome = async () => {
    // Closing comes before the reset because it hands over the answers and plays the fade, for
    // which the dialog must still be there.
    await closeWithAnimation()
    resetToHome()
  }
  const homeButton = <Button testID="CheckinGoHome" type="tertiary" text={t('go_home')} onPress={() => void goHome()} />

  // Without recommendations the title and list are left out, and the button appears without the
  // 700 ms delay it has below them.
  if (furtherRecommendations.length === 0) return <View style={tw`${COLUMN} px-5 py-6`}>{homeButton}</View>
  return (
    <View style={tw`${COLUMN} grow justify-between gap-6 px-5 py-6`}>
      <Fade inMs={400} delayMs={500} style={tw`gap-4`}>
        <Typography type="primary" textAlign="center" text={t('title')} />
        <BasicFramedList yMarginActive={false} DividerComponent={<ListItemDivider extraStyle="my-0" />}>
          {furtherRecommendations.map((recommendation, position) => {
            const { type, imageUrl, discount } = recommendation
            const { texts, icon } = looks[type]
            // Entries appear one after another: the first after 300 ms, the second after 350, the
            // third after 400.
            return (
              <Fade key={type} delayMs={300 + 50 * position} style={tw`px-4 py-1`}>
                <ListItemAction
                  testID={`CheckinRecommendation-${type}`}
                  {...(imageUrl
                    ? {
                        image: { source: { uri: imageUrl }, size: 'm', containerStyle: 'rounded-full overflow-hidden' },
                      }
                    : { icon: icon && { icon, size: 56 }, leftIconStyle: tw`pl-0 pr-5.5` })}
                  primaryLabel={titleOf(recommendation)}
                  secondaryLabel={t(`${texts}.subtitle`)}
                  pill={
                    discount
                      ? {
                          text: asDiscount(discount),
                          size: 'small',
                          containerStyle: 'border-transparent bg-contentCardBadge-orange',
                          textStyle: 'text-black-1', // white is too weak on it in small letters
                        }
                      : undefined
                  }
                  onPress={() => void open(recommendation)}
                />
              </Fade>
            )
          })}
        </BasicFramedList>
      </Fade>
      <Fade delayMs={700}>{homeButton}</Fade>
    </View>
  )
}
