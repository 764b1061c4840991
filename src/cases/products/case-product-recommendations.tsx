/*
 * Shows the products a vet recommended for one journal, with the vet and the day of the call above
 * and the way to the shop below. The route gives the journal id and the query's answer supplies
 * the rest, split among the heading, one item per product and the footer. Until there is an
 * answer, a placeholder or an error takes the whole screen.
 */
import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { formatToStringDate, useTranslation } from '~/packages/localisation'
import { useInAppBrowser, type ScreenRoute } from '~/packages/navigation'
import { colors, tw } from '~/packages/theme'
import { ScrollViewWithFooter } from '~/packages/ui-kit'
import { Icon, Image, Strong, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { ProductRecommendationsData } from '../case-advice'
import { useGetProductRecommendationsQuery } from '../cases-api'
import { CaseDetailsError } from '../components/case-details-error'
import { ProductRecommendationItem } from './product-recommendation-item'
import { ProductRecommendationsLoading } from './product-recommendations-loading'

const Footer = ({ cartUrl }: { cartUrl: string }) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases.case_recommended_products' })
  // The cart opens in the browser within the app. Nothing waits for it to open, hence the `void`
  // below.
  const { openLink } = useInAppBrowser()
  return (
    <View style={tw`gap-3`}>
      <View style={tw`flex-row items-center gap-3`}>
        <Icon icon="Deal" size={20} fill={colors.icon.default} />
        <Typography text={t('discount_hint')} extraStyle="shrink text-black-1" />
      </View>
      <Button
        testID="ProductRecommendationsShopButton"
        text={t('shop_cta')}
        onPress={() => void openLink(cartUrl, { dismissButtonStyle: 'done' })}
      />
    </View>
  )
}

const WhoAndWhen = ({ veterinarian, bookingDate, products }: ProductRecommendationsData) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  // Two or more products take the plural sentence. `.during_call` is appended to this key below,
  // so both groups of translations need that entry.
  const during = products.length > 1 ? 'case_recommended_products' : 'case_recommended_single_product'
  // The date becomes part of the sentence: 2025-03-05T12:00 reads as 5 March 2025 in English.
  const date = formatToStringDate(bookingDate, undefined, undefined, false)
  return (
    <>
      <Image source={{ uri: veterinarian.avatarUrl }} size="m" containerStyle="self-center rounded-[12px]" />
      <Typography
        textAlign="center"
        text={
          <>
            <Strong>{veterinarian.displayName}</Strong> {t(`${during}.during_call`, { date })}
          </>
        }
        extraStyle="mt-3"
      />
    </>
  )
}

/** What the vet recommended in a call, and the way to the shop. */
export const CaseProductRecommendations = () => {
  const { journalId } = useRoute<ScreenRoute<'CaseProductRecommendations'>>().params
  // `currentData` is undefined while another journal loads, so its products are not mixed up with
  // the former ones.
  const { currentData: recommendations, isFetching, isError } = useGetProductRecommendationsQuery(journalId)

  // Must come before the error check: during the first request there is no data yet, which the
  // next line would take for a failure.
  if (isFetching) return <ProductRecommendationsLoading />
  if (isError || !recommendations) return <CaseDetailsError />
  const { products, currencyCode, cartUrl } = recommendations
  // The footer is given as a function, so the cart link reaches it through the closure.
  return (
    <ScrollViewWithFooter
      testID="ProductRecommendations"
      style={tw`flex-1 bg-light`}
      footerStyle="px-2"
      footerContent={() => <Footer cartUrl={cartUrl} />}
      disableShadowInterpolation
      scrollViewProps={{ bounces: true }}
    >
      <View style={tw`px-6 pt-2`}>
        <WhoAndWhen {...recommendations} />
        <ListItemDivider extraStyle="mb-0 mt-4" />
        {products.map(product => (
          <ProductRecommendationItem key={product.id} product={product} currencyCode={currencyCode} />
        ))}
      </View>
    </ScrollViewWithFooter>
  )
}
