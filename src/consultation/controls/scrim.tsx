import { Platform, View } from 'react-native'
import { colors, tw } from '~/packages/theme'

const shade = `linear-gradient(to top, ${colors.backdrop}, transparent)`

/** The ground darkens towards the buttons. One layer is too weak for the labels when the vet's room is bright. */
export const Scrim = () => (
  <View
    pointerEvents="none"
    style={[
      tw`absolute -top-20 bottom-0 left-0 right-0`,
      { [Platform.OS === 'web' ? 'backgroundImage' : 'experimental_backgroundImage']: `${shade}, ${shade}` },
    ]}
  />
)
