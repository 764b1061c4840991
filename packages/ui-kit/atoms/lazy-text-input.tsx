import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { fetchedLater } from './fetched-later'

/** The form library comes with the first field, whose place is kept meanwhile. */
export const TextInput = fetchedLater(
  async () => (await import('./text-input')).TextInput,
  <View style={tw`mt-2 h-12 rounded border border-black-3 bg-light`} />,
)
