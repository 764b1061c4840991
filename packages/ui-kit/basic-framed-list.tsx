import { Children, Fragment, isValidElement, memo, type ReactElement, type ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { ListItemDivider } from './molecules'

interface Props {
  children?: ReactNode
  withBackground?: boolean
  /** Without a border there are no dividers either. */
  withBorder?: boolean
  withShadow?: boolean
  withDivider?: boolean
  DividerComponent?: ReactElement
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
  DividerComponent = <ListItemDivider />,
  yMarginActive = true,
  testID,
}: Props) {
  const rows = flatten(children)
  return (
    <View
      testID={testID}
      style={tw`${withBackground ? 'bg-light' : ''} overflow-hidden rounded-small ${yMarginActive ? 'py-3' : ''}
        ${withShadow ? 'elevation-1 shadow-radius-2 shadow-black-5 shadow-offset-0/1 shadow-opacity-100' : ''}
        ${withBorder ? 'border border-black-5' : ''}`}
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
