import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { fetchedLater, FIELD_FRAME } from '../atoms'

/** The form library comes with the first field, whose place is kept meanwhile. */
export const SelectBox = fetchedLater(
  async () => (await import('./select-box')).SelectBox,
  <View style={tw`mt-2 ${FIELD_FRAME}`} />,
)
