import type { ReactNode } from 'react'
import { View } from 'react-native'
import { ListItemAction } from './list-item-action'
import { ListItemDivider } from './list-item-divider'

interface Row {
  label: string
  /** A text, or an element of the caller's own. */
  value: ReactNode
  testID?: string
}

/** What is booked or known, a line for each. A row without a value is left out. */
export const SummaryRows = ({ rows }: { rows: Row[] }) =>
  rows
    .filter(({ label, value }) => label !== '' && value !== undefined && value !== '')
    .map(({ label, value, testID }) => (
      <View key={label}>
        <ListItemAction
          infoMode
          primaryLabel={label}
          value={value}
          valueStyle="text-black-1" // the owner checks it, so it is as dark as its label
          testID={testID}
        />
        <ListItemDivider extraStyle="my-0" />
      </View>
    ))
