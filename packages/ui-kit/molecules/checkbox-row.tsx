import { tw } from '~/packages/theme'
import { Touchable, Typography } from '../atoms'
import { Checkbox } from './checkbox'

interface Props {
  text: string
  isChecked: boolean
  onPress: () => void
  testID?: string
}

/** One of several answers that may all fit. For a `BasicFramedList` without margins: the whole row is pressed. */
export const CheckboxRow = ({ text, isChecked, onPress, testID }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole="checkbox"
    aria-checked={isChecked}
    activeOpacity={0.5}
    onPress={onPress}
    style={tw`min-h-15 flex-row items-center gap-4 px-5 py-3`}
  >
    <Checkbox checked={isChecked} disablePress />
    <Typography type="primary" text={text} extraStyle="flex-1" />
  </Touchable>
)
