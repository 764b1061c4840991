/*
 * Draws one row of the feature configuration: its key, a control that suits the type, and a reset
 * button while an override exists. The type picks the control: a switch, a select, a text field,
 * plain text, or a button for lists and objects. The row keeps no state of its own; each change
 * goes up through a callback along with the key, and the new value comes back as a prop.
 */
import { memo } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Touchable, Typography } from '~/packages/ui-kit/atoms'
import { ListItemSelect, ListItemSwitch } from '~/packages/ui-kit/molecules'
import { ConfigTextField } from './config-text-field'
import type { ConfigValueType } from './flatten-config'
import { formatConfigKeyWithBreaks } from './key-breaks'
import { RoundButton } from './round-button'

interface Props {
  configKey: string
  /** The override where there is one. */
  value: unknown
  /** Of the edition's own value. */
  type: ConfigValueType
  /**
   * Passed in rather than worked out here, since an override may equal the edition's own value and
   * still has to be marked.
   */
  isOverridden: boolean
  /**
   * Counts for strings alone; a number with options still gets the text field.
   */
  predefinedOptions?: readonly string[]
  onBooleanToggle: (key: string, isOn: boolean) => void
  onValueEdit: (key: string, value: string | number) => void
  onComplexTypePress: (key: string, value: unknown, type: ConfigValueType) => void
  onResetOverride: (key: string) => void
  testId: string
}

/** A value of the feature configuration with what changes it. */
export const ConfigBlock = memo(function ConfigBlock(props: Props) {
  const { configKey, type, isOverridden, predefinedOptions, onResetOverride } = props
  // A text field gets the full width with the reset button below it; the other controls share a
  // line with that button.
  const hasField = type === 'number' || (type === 'string' && !predefinedOptions)
  return (
    <View style={tw`px-4 pb-2 pt-3`}>
      <Typography type="primary" text={formatConfigKeyWithBreaks(configKey)} />
      <View style={tw`${hasField ? '' : 'flex-row items-center justify-between gap-3'}`}>
        <Control {...props} />
        {isOverridden && (
          <View style={tw`min-h-11 flex-row items-center gap-3 self-end`}>
            <Typography text="(overridden)" extraStyle="text-black-1" />
            <RoundButton
              icon="CancelIcon"
              label={`Delete the override of ${configKey}`}
              onPress={() => onResetOverride(configKey)}
            />
          </View>
        )}
      </View>
    </View>
  )
})

const Control = ({
  configKey,
  value,
  type,
  predefinedOptions,
  onBooleanToggle,
  onValueEdit,
  onComplexTypePress,
  testId,
}: Props) => {
  // Compared with true strictly, so a value such as the string "true" would show as off.
  if (type === 'boolean')
    return (
      <ListItemSwitch
        testId={testId}
        accessibilityLabel={configKey}
        value={value === true}
        onValueChange={isOn => onBooleanToggle(configKey, isOn)}
        containerStyle="flex-row-reverse justify-end py-1"
      />
    )

  if (type === 'string' && predefinedOptions)
    return (
      <View style={tw`min-w-0 flex-1`}>
        <ListItemSelect
          testID={testId}
          accessibilityLabel={configKey}
          items={predefinedOptions.map(option => ({ key: option, label: option, value: option }))}
          initialValue={String(value)}
          onValueSelected={chosen => onValueEdit(configKey, chosen)}
        />
      </View>
    )

  // The type describes the edition's value while the value may be an override, so this cast relies
  // on overrides keeping the original type.
  if (type === 'string' || type === 'number')
    return (
      <ConfigTextField
        testID={testId}
        configKey={configKey}
        value={value as string | number}
        isNumber={type === 'number'}
        onSave={typed => onValueEdit(configKey, typed)}
      />
    )

  // Null arrives here too, because getValueType reports it as 'undefined'. There is nothing to
  // infer a control from, so the row is read-only.
  if (type === 'undefined') return <Typography text="undefined" extraStyle="py-2 italic" />

  return (
    <Touchable
      testID={testId}
      accessibilityRole="button"
      onPress={() => onComplexTypePress(configKey, value, type)}
      style={tw`min-h-11 justify-center`}
    >
      <View style={tw`rounded bg-black-5 px-3 py-1.5`}>
        <Typography
          text={type === 'array' ? `Array (${Array.isArray(value) ? value.length : 0} items)` : 'Object'}
          extraStyle="text-black-1"
        />
      </View>
    </Touchable>
  )
}
