import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { fetchedLater } from '../atoms'

/** The form library comes with the first field, whose place is kept meanwhile. */
export const SelectBox = fetchedLater(
  async () => (await import('./select-box')).SelectBox,
  <View style={tw`mt-2 h-12 rounded border border-black-3 bg-light`} />,
)
