/*
 * Holds a draft of one text or number and hands it to onSave when the check mark is pressed. The
 * button shows only while the draft differs from the saved value. Text is passed on as typed,
 * whereas numbers are parsed first and refused with an alert if unreadable.
 */
import { View } from 'react-native'
import { showAlert } from '~/packages/platform/system-alert'
import { tw } from '~/packages/theme'
import { useFollowingState } from '~/packages/ui-kit'
import { Field } from '../field'
import { RoundButton } from './round-button'

interface Props {
  configKey: string
  value: string | number
  isNumber: boolean
  onSave: (value: string | number) => void
  testID: string
}

/** A changed text counts once it is saved. */
export const ConfigTextField = ({ configKey, value, isNumber, onSave, testID }: Props) => {
  const shown = String(value)
  const [text, setText] = useFollowingState(shown)

  const saveNumber = () => {
    // Reads a leading number and ignores the rest: "45 minutes" gives 45, "soon" gives NaN.
    const number = Number.parseFloat(text)
    const isReadable = Number.isFinite(number)
    // With 30 saved and "30 minutes" typed, the saved value doesn't change, so this line is what
    // brings the field back to "30" and hides the button.
    setText(isReadable ? String(number) : shown)
    if (isReadable) onSave(number)
    else showAlert('Invalid Number', 'Please enter a valid number')
  }

  return (
    <View style={tw`flex-row items-center gap-3 py-1`}>
      <Field
        testID={testID}
        accessibilityLabel={configKey}
        placeholder={isNumber ? '0' : 'text value'}
        inputMode={isNumber ? 'decimal' : 'text'}
        value={text}
        onChangeText={setText}
        extraStyle="flex-1"
      />
      {text !== shown && (
        <RoundButton
          icon="CheckMarkIcon"
          label={`Save ${configKey}`}
          onPress={isNumber ? saveNumber : () => onSave(text)}
        />
      )}
    </View>
  )
}
