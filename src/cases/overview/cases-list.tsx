/*
 * Shows the cases in a scrolling list that can be pulled to refresh and asks for more near its
 * end. The parent owns the entries and the handlers. The one thing kept here is a ref to the
 * latest press handler, which lets the row component stay the same from one drawing to the next.
 */
import { useCallback, useLayoutEffect, useRef } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { SectionFlashList } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import type { AnimalCase } from '../case'
import { CasesListItemComponentMultiAnimal, CasesListItemComponentSingleAnimal } from './cases-list-item'

interface Props {
  /**
   * A flat array: a heading stands directly before the cases it covers.
   */
  list: (string | AnimalCase)[]
  multiAnimalLayout: boolean
  onPullToRefresh: () => void
  onEndReached: () => void
  refreshing?: boolean
  onPress: (caseId: number) => void
}

interface RowProps {
  item: AnimalCase
  index: number
}

const ListSectionHeaderComponent = ({ text }: { text: string }) => (
  <View style={tw`bg-main px-5 py-2`}>
    <Typography text={text} />
  </View>
)

export const CasesList = ({
  list,
  multiAnimalLayout,
  onPullToRefresh,
  onEndReached,
  refreshing = false,
  onPress,
}: Props) => {
  // One callback for all rows, so that none is drawn again without need.
  const latestOnPress = useRef(onPress)
  // Without a dependency list this runs after each drawing, so a press reaches the newest handler.
  useLayoutEffect(() => {
    latestOnPress.current = onPress
  })
  // React rebuilds rows whose component type is a new function, so this one changes only with the
  // layout. `onPress` is read from the ref for that reason.
  const Row = useCallback(
    (props: RowProps) => {
      const Item = multiAnimalLayout ? CasesListItemComponentMultiAnimal : CasesListItemComponentSingleAnimal
      return <Item {...props} onPress={caseId => latestOnPress.current(caseId)} />
    },
    [multiAnimalLayout],
  )

  return (
    <View style={tw`flex-1 bg-main`}>
      <SectionFlashList
        testID="CasesList"
        data={list}
        ListItemComponent={Row}
        ListSectionHeaderComponent={ListSectionHeaderComponent}
        ListDivider={<></>}
        onPullToRefresh={onPullToRefresh}
        refreshing={refreshing}
        onEndReached={onEndReached}
        endReachedThreshold={0.1}
        estimatedItemSize={400}
        contentContainerStyle="pt-2"
      />
    </View>
  )
}
