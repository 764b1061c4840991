import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { useVeilAtNews } from '~/packages/ui-kit'
import { escapeHtml, Fade, HTMLRenderer, Image, Shimmer, Typography } from '~/packages/ui-kit/atoms'
import type { ListItemActionProps } from '~/packages/ui-kit/molecules'
import type { ProductRecommendationsData } from '../case-advice'
import { useGetProductRecommendationsQuery } from '../cases-api'
import { EventCard } from './case-details-item'

interface Props {
  /** The journal with which the products were recommended. */
  eventableId: number
  pill?: ListItemActionProps['pill']
  onPress: () => void
  testID: string
}

/** As high with one product as with several, and while they load: the cards below keep their places. */
const PRODUCT_ROW = 'min-h-20 flex-row items-center gap-3 pt-3'

const LoadingSkeleton = () => (
  <View testID="ProductRecommendationsLoading">
    <View style={tw`gap-2 pt-1.5`}>
      <Shimmer height={14} />
      <Shimmer height={14} width="60%" />
    </View>
    <View style={tw`${PRODUCT_ROW}`}>
      <Shimmer height={56} width={56} />
      <View style={tw`flex-1 gap-2`}>
        <Shimmer height={14} width="70%" />
        <Shimmer height={14} width="40%" />
      </View>
    </View>
  </View>
)

const Products = ({ data }: { data?: ProductRecommendationsData }) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const vetName = escapeHtml(data?.veterinarian?.displayName ?? 'Vet')
  const [first, ...others] = data?.products ?? []
  return (
    <>
      <HTMLRenderer
        HTML={
          others.length > 0
            ? t('case_recommended_multiple_products_from', { vetName, count: others.length + 1 })
            : t('case_recommended_a_product_from', { vetName })
        }
        customBaseStyle={tw`text-secondary`}
      />
      {first && (
        <Fade inMs={500} delayMs={100} style={tw`${PRODUCT_ROW}`}>
          <Image source={{ uri: first.imageUrl }} size="m" containerStyle="border border-black-5" />
          <View style={tw`flex-1`}>
            <Typography type="primary" text={first.name} />
            <Typography type="body" text={first.brandName} />
            {others.length > 0 && (
              <Fade inMs={500} delayMs={300}>
                <Typography
                  text={`+${others.length} ${t('case_recommended_products_count_text')}`}
                  extraStyle="text-accent"
                />
              </Fade>
            )}
          </View>
        </Fade>
      )}
    </>
  )
}

/** What the vet recommended to buy, with the first of the products. */
export const ProductRecommendationsItem = ({ eventableId, pill, onPress, testID }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const { currentData, isFetching } = useGetProductRecommendationsQuery(eventableId, {
    refetchOnMountOrArgChange: true,
  })
  const title = t('case_recommended_products_title')
  const isLoading = !currentData && isFetching
  useVeilAtNews(isLoading ? 'bars' : currentData) // a long text or large letters move the cards below

  if (isLoading)
    return (
      <EventCard title={title}>
        <LoadingSkeleton />
      </EventCard>
    )
  return (
    <EventCard testID={testID} title={title} pill={pill} onPress={onPress}>
      <Products data={currentData} />
    </EventCard>
  )
}
