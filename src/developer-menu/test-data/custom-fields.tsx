import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Field } from '../field'

export type CustomValues = Partial<Record<string, string>>

interface Props {
  names: readonly string[]
  values: CustomValues
  onChange: (values: CustomValues) => void
}

/** What the service shall not make up itself. Only what was typed into is sent. */
export const CustomFields = ({ names, values, onChange }: Props) =>
  names.map(name => (
    <View key={name} style={tw`gap-1`}>
      <Typography type="primary" text={name} />
      <Field
        testID={name}
        accessibilityLabel={name}
        value={values[name] ?? ''}
        onChangeText={text => onChange({ ...values, [name]: text })}
      />
    </View>
  ))
