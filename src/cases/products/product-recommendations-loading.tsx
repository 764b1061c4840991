/*
 * Draws the outline of the recommendations screen while it loads: picture and heading, a divider
 * and two products above a footer. Padding, divider and shadow setting are those of the loaded
 * screen, so that little shifts when the content takes its place.
 */
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { ScrollViewWithFooter } from '~/packages/ui-kit'
import { Fade, Shimmer } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'

const BAR = 'rounded-small bg-black-3 opacity-25'

/**
 * Follows the loaded footer, with an icon of the same size 20 beside the hint, and the button
 * below.
 */
const Footer = () => (
  <View style={tw`gap-4`}>
    <View style={tw`flex-row items-center gap-3`}>
      <Shimmer width={20} height={20} extraStyle={BAR} />
      <View style={tw`flex-1 gap-1.5`}>
        <Shimmer width="85%" height={14} extraStyle={BAR} />
        <Shimmer width="60%" height={14} extraStyle={BAR} />
      </View>
    </View>
    <Shimmer height={44} extraStyle={BAR} />
  </View>
)

/**
 * The second product gets 2000 where the first gets 1000, and sits in a half-transparent view, so
 * the list seems to fade out downwards.
 */
const Product = ({ inMs }: { inMs: number }) => (
  <Fade inMs={inMs} style={tw`gap-3 pt-4`}>
    <Shimmer width="50%" height={20} extraStyle={BAR} />
    <Shimmer height={92} extraStyle={BAR} />
  </Fade>
)

export const ProductRecommendationsLoading = () => (
  <ScrollViewWithFooter
    testID="ProductRecommendationsLoading"
    style={tw`flex-1 bg-light`}
    footerStyle="px-2"
    footerContent={Footer}
    disableShadowInterpolation
  >
    <View style={tw`px-6 pt-2`}>
      <View style={tw`items-center gap-2`}>
        <Shimmer width={56} height={56} extraStyle={BAR} />
        <Shimmer width="80%" height={16} extraStyle={BAR} />
        <Shimmer width="60%" height={16} extraStyle={BAR} />
      </View>
      <ListItemDivider extraStyle="mb-0 mt-4" />
      <Product inMs={1000} />
      <View style={tw`opacity-50`}>
        <Product inMs={2000} />
      </View>
    </View>
  </ScrollViewWithFooter>
)
