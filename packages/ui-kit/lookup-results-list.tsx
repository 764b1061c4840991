import { Fragment, type ReactElement } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { ListItemDivider, ListItemLookupResult } from './molecules'

interface LookupResult {
  key: string
  text: string
}

interface Props<Result extends LookupResult> {
  /** Absent until there is an answer. */
  lookupResults?: Result[]
  noResultsComponent?: ReactElement
  onResultPress?: (result: Result) => void
  useSeparator?: boolean
  resultsContainerStyle?: string
  testID: string
}

/** What a search has found. */
export const LookupResultsList = <Result extends LookupResult>({
  lookupResults,
  noResultsComponent,
  onResultPress,
  useSeparator = false,
  resultsContainerStyle = '',
  testID,
}: Props<Result>) => (
  <View style={tw`pb-1 pt-3 ${resultsContainerStyle}`}>
    {lookupResults?.length === 0 && noResultsComponent}
    {!!lookupResults?.length && (
      <View testID={`LookupResultsContainer-${testID}`}>
        {lookupResults.map(result => (
          <Fragment key={result.key}>
            <ListItemLookupResult
              testID={`LookupResultsItem-${testID}-${result.text}-${result.key}`}
              text={result.text}
              onPress={() => onResultPress?.(result)}
            />
            {useSeparator && <ListItemDivider marginLeftOverride={4} marginRightOverride={4} />}
          </Fragment>
        ))}
      </View>
    )}
  </View>
)
