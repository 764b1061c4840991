import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { fetchedLater } from './fetched-later'
import type { FormTextInput } from './form-text-input'

export type { TextInputProps } from './form-text-input'

/** The form library comes with the first field, whose place is kept meanwhile. */
export const TextInput = fetchedLater(
  async () => (await import('./form-text-input')).FormTextInput,
  <View style={tw`mt-2 h-12 rounded border border-black-3 bg-light`} />,
) as typeof FormTextInput
