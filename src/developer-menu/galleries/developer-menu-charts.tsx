/*
 * Draws a weight chart above a form and a list that edit the same points. `useSampleWeights` holds
 * the state: the upper fields write a draft date and value, the plus button turns the draft into a
 * point, and a change of the points redraws chart and rows together. The chart receives the points
 * in stored order, the rows receive them newest first.
 */
import { ScrollView, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Touchable, Typography } from '~/packages/ui-kit/atoms'
import { CartesianChart } from '~/src/pet-health-tools'
import { Field } from '../field'
import { useSampleWeights } from './use-sample-weights'

/**
 * The visible text is a bare sign, so `label` carries what a screen reader says. In the rows it
 * includes the date, which tells one "x" from another.
 */
const SquareButton = ({ text, label, onPress }: { text: string; label: string; onPress: () => void }) => (
  <Touchable
    accessibilityRole="button"
    accessibilityLabel={label}
    onPress={onPress}
    style={tw`h-12 w-12 items-center justify-center rounded border border-black-3 bg-light`}
  >
    <Typography type="primary" text={text} />
  </Touchable>
)

/** The weight chart with points to play with. */
export const DeveloperMenuCharts = () => {
  // The bottom inset pads the outer view, so the scroll area itself ends above it.
  const { bottom, left, right } = useSafeAreaInsets()
  // `add` ignores a draft that is not valid and leaves both fields as typed; after a valid one the
  // fields are emptied.
  const { points, newestFirst, date, setDate, value, setValue, add, remove } = useSampleWeights()

  // Two points may share a date, so a row's key is the place of its point in `points`, found by
  // identity, and not the date.
  return (
    <View
      testID="DeveloperMenuCharts"
      style={[tw`flex-1 bg-main`, { paddingBottom: bottom, paddingLeft: left, paddingRight: right }]}
    >
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <CartesianChart data={points} unit="kg" />
        <View style={tw`${COLUMN} gap-3 p-5`}>
          <Typography text="Data is sorted, just add or remove" extraStyle="text-black-1" />
          <View style={tw`flex-row gap-3`}>
            <Field
              testID="NewPointDate"
              accessibilityLabel="Date"
              placeholder="YYYY-MM-DD"
              value={date}
              onChangeText={setDate}
              extraStyle="flex-1"
            />
            <Field
              testID="NewPointValue"
              accessibilityLabel="Value"
              placeholder="Value"
              inputMode="numeric"
              value={value}
              onChangeText={setValue}
              extraStyle="flex-1"
            />
            <SquareButton text="+" label="Add" onPress={add} />
          </View>
          {newestFirst.map(point => (
            <View key={points.indexOf(point)} style={tw`flex-row gap-3`}>
              <Field accessibilityLabel="Date" editable={false} value={point.date} extraStyle="flex-1" />
              <Field accessibilityLabel="Value" editable={false} value={String(point.value)} extraStyle="flex-1" />
              <SquareButton text="x" label={`Remove ${point.date}`} onPress={() => remove(point)} />
            </View>
          ))}
        </View>
      </ScrollView>
    </View>
  )
}
