/*
 * Loads the products recommended in one journal and draws them as a card: a row on the vet and the
 * consultation, a sideways list of products and an order button. Nothing is drawn until at least
 * one product is there. The row leads to the case, while the products and the button open the same
 * cart link in the in-app browser, told apart only in analytics.
 */
import { ScrollView } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { formatToStringDate, useTranslation } from '~/packages/localisation'
import { useInAppBrowser, useStartNavigationChain } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Image, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction } from '~/packages/ui-kit/molecules'
import { CaseDetailsChain, useGetProductRecommendationsQuery, type ActiveAnimalCase } from '~/src/cases'

interface Props {
  journalId: number
  animalCase: ActiveAnimalCase['animalCase']
  /** The place of the case in the list. */
  index: number
}

/** Home has just asked for them, to draw all at once. */
const FRESH_SECONDS = 30

/**
 * Without a productName the event still carries the key, with the value undefined.
 */
const track = (action: string, productName?: string) =>
  handleEventTracker('productrecommendation_home_click', { action, productName })

/** What the vet recommended to buy at the last consultation, and the way to the shop. */
export const ProductRecommendations = ({ journalId, animalCase, index }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.home' })
  const { startChain } = useStartNavigationChain()
  const { openLink } = useInAppBrowser()
  // currentData belongs to the present journalId only: after a change of journal it is undefined
  // until the new answer arrives, so products of another case don't show meanwhile. An answer
  // younger than 30 seconds is reused on mount; an older one is fetched again.
  const { currentData } = useGetProductRecommendationsQuery(journalId, { refetchOnMountOrArgChange: FRESH_SECONDS })
  // Covers loading, a failed first load and an empty list alike. It must stay below the hooks,
  // whose order may not change between renders.
  if (!currentData?.products.length) return null

  const { products, veterinarian, bookingDate, cartUrl } = currentData
  const openCase = () => {
    track('product_recommendations_card_click')
    void startChain(CaseDetailsChain({ type: 'animal-case', caseId: animalCase.id }))
  }
  // A product passes its name, the order button passes nothing. The name serves analytics alone
  // and doesn't change which page opens.
  const openCart = (productName?: string) => {
    // Compared with undefined rather than tested for truth, so that a product with an empty name
    // still counts as a product click.
    track(productName === undefined ? 'order_button_click' : 'product_item_click', productName)
    void openLink(cartUrl, { dismissButtonStyle: 'done' })
  }

  return (
    <CardWrapper animated index={index} additionalStyles="px-4 pb-4 pt-1">
      <ListItemAction
        testID="ProductRecommendations"
        image={{ source: { uri: veterinarian.avatarUrl }, size: 'm' }}
        primaryLabel={t('product_recommendations_last_appointment')}
        secondaryLabel={t('product_recommendations_subtitle', {
          vet: veterinarian.displayName,
          date: formatToStringDate(bookingDate || new Date(), undefined, undefined, false, 'short'),
          quantity: products.length,
        })}
        numberOfLinesOverride={{ secondaryLabel: 3 }}
        infoMode
        onPress={openCase}
      />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={tw`-mx-4 grow-0`}
        contentContainerStyle={tw`min-w-full gap-3 pb-4 pl-4 pt-2 ${products.length > 1 ? 'pr-8' : 'pr-4'}`}
      >
        {products.map(({ id, name, imageUrl }) => (
          <Touchable
            key={id}
            accessibilityRole="button"
            onPress={() => openCart(name)}
            style={tw`items-center gap-2 rounded-medium border border-black-5 p-3
                ${products.length > 1 ? 'w-[136px]' : 'flex-1'}`}
          >
            <Image source={{ uri: imageUrl }} size="l" />
            <Typography text={name} textAlign="center" numberOfLines={3} extraStyle="text-black-1" />
          </Touchable>
        ))}
      </ScrollView>
      <Button
        inverted
        icon={{ key: 'Deal', position: 'left' }}
        text={t('product_recommendations_action')}
        onPress={() => openCart()}
      />
    </CardWrapper>
  )
}
