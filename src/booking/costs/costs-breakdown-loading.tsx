import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Shimmer } from '~/packages/ui-kit/atoms'

const LINES = [150, 100]

/** In the place of the fee and the total. */
export const CostsBreakdownLoading = () => (
  <View testID="InitialPriceLoadingContainer" style={tw`gap-2 pb-2.5`}>
    {LINES.map(width => (
      <View key={width} style={tw`flex-row justify-between`}>
        <Shimmer width={width} height={22} />
        <Shimmer width={60} height={22} />
      </View>
    ))}
  </View>
)
