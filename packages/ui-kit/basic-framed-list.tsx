import { Children, Fragment, isValidElement, memo, type ReactElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { listFrame } from './card-frame'
import { ListItemDivider } from './molecules'

interface Props {
  children?: ReactNode
  withBackground?: boolean
  /** Without a border there are no dividers either. */
  withBorder?: boolean
  withShadow?: boolean
  withDivider?: boolean
  DividerComponent?: ReactElement
  /** Without it each row brings its own padding, at its sides too. */
  yMarginActive?: boolean
  testID?: string
}

/** Opens fragments too, so that rows which a condition adds together are divided like the others. */
const flatten = (children: ReactNode): ReactNode[] =>
  Children.toArray(children).flatMap(child =>
    isValidElement<{ children?: ReactNode }>(child) && child.type === Fragment
      ? flatten(child.props.children)
      : [child],
  )

/** A framed block of rows with a divider between each two. */
export const BasicFramedList = memo(function BasicFramedList({
  children,
  withBackground = true,
  withBorder = true,
  withShadow = false,
  withDivider = true,
  yMarginActive = true,
  DividerComponent = <ListItemDivider extraStyle={yMarginActive ? '' : 'my-0'} />,
  testID,
}: Props) {
  const rows = flatten(children)
  return (
    <View
      testID={testID}
      // As much above the first and below the last row as the dividers leave between two.
      style={tw`overflow-hidden ${yMarginActive ? 'px-4 py-2' : ''} ${listFrame({ withBackground, withBorder, withShadow })}`}
    >
      {withBorder && withDivider
        ? rows.map((row, position) => (
            <Fragment key={isValidElement(row) ? row.key : position}>
              {position > 0 && DividerComponent}
              {row}
            </Fragment>
          ))
        : children}
    </View>
  )
})
