import { View } from 'react-native'
import type { MeasurementSystem } from '~/packages/constants'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemSwitch } from '~/packages/ui-kit/molecules'

interface Props {
  measurementSystem: MeasurementSystem
  enteredHeightInCm?: number
  onTogglePress: () => void
}

const colourOf = (isInEffect: boolean) => (isInEffect ? 'text-typography-primary' : 'text-typography-secondary')

/** A tool for trying out both systems; its texts are not translated. */
export const ToggleHeightMeasurementSystem = ({ measurementSystem, enteredHeightInCm, onTogglePress }: Props) => {
  const isMetric = measurementSystem === 'metric'
  return (
    <View style={tw`items-center`}>
      <View style={tw`flex-row items-center gap-2`}>
        <Typography testID="ToggleHeightMeasurementSystemImperial" text="Imperial" extraStyle={colourOf(!isMetric)} />
        <ListItemSwitch testId="ToggleHeightMeasurementSystemSwitch" value={isMetric} onValueChange={onTogglePress} />
        <Typography testID="ToggleHeightMeasurementSystemMetric" text="Metric" extraStyle={colourOf(isMetric)} />
      </View>
      <Typography
        testID="ToggleHeightMeasurementSystemHeight"
        text={`Height in cm: ${enteredHeightInCm ?? '-'} (cm)`}
      />
    </View>
  )
}
