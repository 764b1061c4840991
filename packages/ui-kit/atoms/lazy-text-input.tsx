import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { fetchedLater } from './fetched-later'
import { FIELD_FRAME } from './field-frame'

/** The form library comes with the first field, whose place is kept meanwhile. */
export const TextInput = fetchedLater(
  async () => (await import('./text-input')).TextInput,
  ({ styleOverride }) => <View style={tw.style(styleOverride ?? `mt-2 ${FIELD_FRAME}`)} />,
)

export const FieldError = fetchedLater(async () => (await import('./field-error')).FieldError, null)
