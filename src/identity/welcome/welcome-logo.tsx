import { useWindowDimensions, View } from 'react-native'
import { tw } from '~/packages/theme'
import { WelcomeLogo as LogoPicture } from '~/packages/ui-kit/atoms/pictures'
import { LOW_WINDOW } from './screen-config'

const heights = {
  'logo-96': () => 96,
  'logo-150': () => 150,
  'logo-196-150': (windowHeight: number) => (windowHeight > LOW_WINDOW ? 196 : 150),
}

export const WelcomeLogo = ({ size }: { size: keyof typeof heights }) => {
  const { height } = useWindowDimensions()
  return (
    <View testID="WelcomeLogo" style={tw`items-center`}>
      <LogoPicture height={heights[size](height)} />
    </View>
  )
}
