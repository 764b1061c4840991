import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'

/** Lies over the cards while a choice is on its way. */
export const ServiceCardListLoader = () => (
  <View style={tw`absolute inset-x-0 bottom-2 top-4 z-10 bg-white-2`}>
    <LoadingSpinner fullScreen withFadeAnimation />
  </View>
)
