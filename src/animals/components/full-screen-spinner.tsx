import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'

export const FullScreenSpinner = ({ testID }: { testID: string }) => (
  <View testID={testID} style={tw`flex-1 bg-main`}>
    <LoadingSpinner fullScreen withFadeAnimation />
  </View>
)
