import { useMemo } from 'react'
import { FlatList } from 'react-native'
import { Scroller, useColumnWidth } from '~/packages/ui-kit'
import { ChartGraph } from './chart-graph'
import type { ChartRange, GroupedDataPoints } from './chart-types'

interface Props {
  /** The newest first. */
  data: GroupedDataPoints[]
  unit: string
  range: ChartRange
  setToolTipActive: (isActive: boolean) => void
}

/** Pages of one period each. The newest shows first, and the older ones lie to its left. */
export const ChartGraphList = ({ data, unit, range, setToolTipActive }: Props) => {
  const width = useColumnWidth()
  // Not `inverted`: in the browser quick swipes on such a list spring back.
  const pages = useMemo(() => data.toReversed(), [data])
  return (
    <FlatList
      key={width} // turned by a quarter, the phone would show parts of two pages
      testID={`ChartPages_${range}`}
      horizontal
      data={pages}
      keyExtractor={({ groupRange }) => `${groupRange.start}${groupRange.end}`}
      renderItem={({ item }) => (
        <ChartGraph
          data={item.values}
          groupRange={item.groupRange}
          range={range}
          unit={unit}
          setToolTipActive={setToolTipActive}
        />
      )}
      getItemLayout={(_pages, index) => ({ length: width, offset: width * index, index })}
      initialScrollIndex={pages.length - 1}
      initialNumToRender={1}
      maxToRenderPerBatch={1}
      windowSize={3}
      snapToInterval={width}
      decelerationRate="fast"
      showsHorizontalScrollIndicator={false}
      renderScrollComponent={props => <Scroller {...props} />}
    />
  )
}
