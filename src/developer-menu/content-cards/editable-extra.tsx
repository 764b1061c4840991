/*
 * Holds the key and value of one row while they are typed and reports both to the parent after
 * each change, and once on mounting. Deletion passes on the current key, not the row's id.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon } from '~/packages/ui-kit/atoms'
import { Field } from '../field'

/** What a card says besides its texts. */
export interface Extra {
  key: string
  value: string
  id: string
}

interface Props {
  initialValues: Partial<Extra>
  onKeyValueChange: (extra: Extra) => void
  onRemove: (extra: Pick<Extra, 'key'>) => void
}

export const EditableExtra = ({ initialValues, onKeyValueChange, onRemove }: Props) => {
  const [key, setKey] = useState(initialValues.key ?? '')
  const [value, setValue] = useState(initialValues.value ?? '')

  // The parent passes a new callback on each render. As an effect event it is no dependency;
  // otherwise every report would redraw the parent and so trigger the next report without end.
  const report = useEffectEvent((extra: Omit<Extra, 'id'>) => {
    if (initialValues.id) onKeyValueChange({ ...extra, id: initialValues.id })
  })
  useEffect(() => report({ key, value }), [key, value])

  return (
    <View style={tw`flex-row items-center gap-3`}>
      <Icon
        icon="DeleteIcon"
        size={24}
        fill={colors.icon.default}
        handlePress={() => onRemove({ key })}
        accessibilityLabel={`Delete ${key}`}
      />
      <Field accessibilityLabel="Key" placeholder="Key" value={key} onChangeText={setKey} extraStyle="flex-1" />
      <Field accessibilityLabel="Value" placeholder="Value" value={value} onChangeText={setValue} extraStyle="flex-1" />
    </View>
  )
}
