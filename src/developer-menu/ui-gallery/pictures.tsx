import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { AddPetImage, TreatmentCardIcon, WelcomeLogo } from '~/packages/ui-kit/atoms/pictures'

export const PictureExamples = () => (
  <View style={tw`gap-4`}>
    <View style={[tw`rounded-medium py-4`, { backgroundColor: colors.dark }]}>
      <WelcomeLogo height={96} />
    </View>
    <AddPetImage height={210} />
    <TreatmentCardIcon width={40} height={40} />
  </View>
)
