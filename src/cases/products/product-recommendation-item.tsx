/*
 * Draws one recommended product as a row with picture, brand, name, an option and the price. A
 * reduced price comes first with the base price struck through beside it; otherwise the base price
 * stands alone.
 */
import { View } from 'react-native'
import { removeDecimalFromPriceIfNeeded } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { BASE_CLASSES, Image, Pill, Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'
import type { RecommendedProduct } from '../case-advice'

interface Props {
  product: RecommendedProduct
  currencyCode: string
}

export const ProductRecommendationItem = ({ product, currencyCode }: Props) => {
  const { imageUrl, brandName, name, options, basePrice, salePrice } = product
  // Just the first option is shown. An empty list leaves this undefined, and the pill is left out.
  const [option] = options
  // Writes both prices in the same currency: 20 euros become €20, 25.5 become €25.50.
  const written = (price: number) => removeDecimalFromPriceIfNeeded({ price, currencyCode })
  // A missing price and 0 both fall through `||` to the base price, where `??` would let the 0
  // stand. The `!!` further down is needed too, because React would draw a bare 0, and React
  // Native accepts no text outside a text component.
  const reducedPrice = salePrice?.value // 0 is none: nothing is given away
  return (
    <>
      <View style={tw`flex-row items-center gap-4 py-4`}>
        <Image source={{ uri: imageUrl }} size="l" containerStyle="border border-black-5" />
        <View style={tw`flex-1 gap-0.5`}>
          <Typography text={brandName} />
          <Typography type="primary" text={name} />
          <View style={tw`mt-1 flex-row flex-wrap items-center gap-2`}>
            {option && (
              <Pill
                text={option.name}
                size="small"
                containerStyle="border-transparent bg-black-1"
                textStyle="text-white-1"
              />
            )}
            {/* They look like a heading, but screen readers announce them as text. */}
            <Typography
              testID="salePriceText"
              text={written(reducedPrice || basePrice.value)}
              extraStyle={`${BASE_CLASSES.h3} text-accent`}
            />
            {!!reducedPrice && (
              <Typography
                testID="basePriceText"
                text={written(basePrice.value)}
                extraStyle={`${BASE_CLASSES.h3} text-black-2 line-through`}
              />
            )}
          </View>
        </View>
      </View>
      <ListItemDivider extraStyle="my-0" />
    </>
  )
}
