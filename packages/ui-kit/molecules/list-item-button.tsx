import { tw } from '~/packages/theme'
import { BASE_CLASSES, Touchable } from '../atoms'
import { SizedText } from '../atoms/typography/sized-text'

interface Props {
  text: string
  onPress?: () => void
  disabled?: boolean
  testID?: string
}

/** A row that is a button and looks like a text. */
export const ListItemButton = ({ text, onPress, disabled = false, testID }: Props) => (
  <Touchable
    testID={testID}
    accessibilityRole="button"
    disabled={disabled}
    onPress={onPress}
    style={tw`min-h-11 flex-row items-center py-2.5`}
  >
    <SizedText style={tw`shrink ${BASE_CLASSES.primary} text-typography-h1`}>{text}</SizedText>
  </Touchable>
)
