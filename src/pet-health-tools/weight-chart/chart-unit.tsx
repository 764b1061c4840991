/*
 * Writes the unit in the band above the plot, 4 from the right edge like the weight labels below
 * it. It lets touches through and is hidden from screen readers, which hear the unit with each
 * weight.
 */
import { View } from 'react-native'
import Svg, { Text } from 'react-native-svg'
import { colors, tw } from '~/packages/theme'
import { useColumnWidth } from '~/packages/ui-kit'
import { CHART_SIZE } from './chart-constants'
import { useGetFont } from './use-get-font'

/** Stands above the weights at the right. */
export const ChartUnit = ({ unit }: { unit: string }) => {
  const width = useColumnWidth()
  return (
    <View pointerEvents="none" aria-hidden style={tw`absolute left-0 top-0`}>
      <Svg width={width} height={CHART_SIZE.paddingTop}>
        <Text x={width - 4} y={CHART_SIZE.paddingTop - 8} textAnchor="end" fill={colors.black[2]} {...useGetFont()}>
          {unit}
        </Text>
      </Svg>
    </View>
  )
}
