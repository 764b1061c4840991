/*
 * Shows cards, framed lists, lookup results and shimmers with fixed data, and then a long list
 * that can be used. In the long list, the cases live in state, are flattened into one array of
 * headings and rows, and go to the list as data. A press travels back through a context to the
 * toggle function, which replaces one case in the state. The pull to refresh is simulated with a
 * timer and leaves the cases alone.
 */
import { createContext, useCallback, useContext, useEffect, useMemo, useState } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { BasicFramedList, CardWrapper, FramedList, LookupResultsList, SectionFlashList } from '~/packages/ui-kit'
import { Shimmer, Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { Example } from './example'

const nothing = () => undefined

export const CardWrapperExamples = () => (
  <View style={tw`gap-4`}>
    <CardWrapper additionalStyles="p-4">
      <Typography text="A plain card" />
    </CardWrapper>
    <CardWrapper animated onPress={nothing} additionalStyles="p-4">
      <Typography text="A card that fades in and can be pressed" />
    </CardWrapper>
    <CardWrapper backgroundColorOverride="bg-dark" additionalStyles="p-4">
      <Typography text="A highlighted card" inverted />
    </CardWrapper>
  </View>
)

/**
 * The false among the rows is what a condition that doesn't hold leaves behind. React draws
 * nothing for it, but a list that goes through its children still meets it.
 */
export const BasicFramedListExamples = () => (
  <BasicFramedList>
    <ListItemAction testID="FramedRow" primaryLabel="Health self-checks" onPress={nothing} />
    {false}
    <ListItemAction testID="FramedRow" primaryLabel="Born" value="20 December 2022" infoMode />
    <ListItemAction testID="FramedRow" primaryLabel="Geschlecht" value="Weiblich, kastriert" infoMode />
  </BasicFramedList>
)

export const FramedListExamples = () => (
  <FramedList
    withShadow
    withBorder={false}
    scrollEnabled={false}
    data={['Take new photo', 'Record video', 'Choose from gallery']}
    renderItem={({ item }) => <ListItemAction primaryLabel={item} onPress={nothing} />}
  />
)

/**
 * The second list has no results, so it shows the component given for that case. The long address
 * in the first one tries out how a row deals with more text than a breed's name.
 */
export const LookupResultsListExamples = () => (
  <Example>
    <LookupResultsList
      testID="Breeds"
      useSeparator
      lookupResults={[
        { key: 'labrador', text: 'Labrador' },
        { key: 'address', text: 'Freiherr-vom-Stein-Straße 128, 60323 Frankfurt am Main, Deutschland' },
      ]}
    />
    <LookupResultsList testID="None" lookupResults={[]} noResultsComponent={<Typography text="Nothing found" />} />
  </Example>
)

export const ShimmerExamples = () => (
  <Example>
    <View style={tw`gap-2`}>
      <Shimmer width="40%" />
      <Shimmer height={60} />
    </View>
  </Example>
)

interface Case {
  id: number
  isOpen: boolean
}

/**
 * The list creates the rows from ListItemComponent, so the handler reaches them through this
 * context instead of a prop. Outside a provider a press does nothing.
 */
const PressCase = createContext<(id: number) => void>(nothing)

/** Each drawing of a row leaves a mark, so that the browser tests and the benchmark can count them. */
const CaseRow = ({ item: { id, isOpen } }: { item: Case }) => {
  const press = useContext(PressCase)
  // Without a dependency array the effect runs after each committed render, not just the first.
  // The void drops the mark that the call returns, since React would take a returned value for a
  // cleanup function.
  useEffect(() => void performance.mark(`Case-${id}`))
  return (
    <View style={tw`px-5 py-1.5`}>
      <CardWrapper testID={`Case-${id}`} onPress={() => press(id)} additionalStyles="p-4">
        <ListItemAction
          infoMode
          primaryLabel={`Case ${id}`}
          secondaryLabel="Bella"
          value={isOpen ? 'Open' : 'Closed'}
        />
      </CardWrapper>
    </View>
  )
}

const ROWS = 1000
/**
 * With 1000 rows this makes 50 headings, so the list gets 1050 entries.
 */
const ROWS_IN_A_MONTH = 20

export const SectionFlashListExamples = () => {
  // The function form builds the array once, on the first render, and not again on later ones.
  const [cases, setCases] = useState(() => Array.from({ length: ROWS }, (_, id): Case => ({ id, isOpen: false })))
  const [isLoading, setIsLoading] = useState(false)

  // A heading goes before each case whose id is a multiple of 20: id 0 gives 'Month 1', id 20
  // gives 'Month 2', and id 19 comes alone. Headings are strings and cases are objects, which
  // tells the two apart. While only the loading flag changes, the memo hands the list the same
  // array.
  const data = useMemo(
    () => cases.flatMap(one => (one.id % ROWS_IN_A_MONTH === 0 ? [`Month ${one.id / ROWS_IN_A_MONTH + 1}`, one] : one)),
    [cases],
  )
  // Must keep its identity, because it is the context value: a new function on each render would
  // redraw every mounted row. The updater form reads the current cases, so no dependency is
  // needed.
  const toggle = useCallback((id: number) => {
    // Only the pressed case becomes a new object; the others keep theirs, so a row can be
    // recognised as unchanged.
    setCases(before => before.map(one => (one.id === id ? { ...one, isOpen: !one.isOpen } : one)))
  }, [])
  const load = () => {
    setIsLoading(true)
    setTimeout(() => setIsLoading(false), 1000)
  }

  return (
    <View style={tw`h-96`}>
      <PressCase value={toggle}>
        <SectionFlashList
          testID="LongList"
          data={data}
          ListItemComponent={CaseRow}
          ListDivider={<></>}
          refreshing={isLoading}
          onPullToRefresh={load}
        />
      </PressCase>
    </View>
  )
}
