import { View } from 'react-native'

/** Stands where an edition has no such question. */
export const EmptyScreen = () => <View />
