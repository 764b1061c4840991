import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { iconRegistry } from '~/packages/ui-kit/atoms/icon/icon-registry'
import { AddPetImage, TreatmentCardIcon, WelcomeBackground, WelcomeLogo } from '~/packages/ui-kit/atoms/pictures'

/** The logo is made for a dark ground and has a section of its own. */
const names = Object.keys(iconRegistry)
  .filter(name => iconRegistry[name] && name !== 'Logo')
  .sort()

/** Every picture that the edition has, in its own size and colours. */
export const PictureExamples = () => (
  <View style={tw`gap-4`}>
    <View style={tw`flex-row flex-wrap items-end gap-y-4`}>
      {names.map(name => (
        <View key={name} style={tw`min-w-[30%] grow items-center gap-1`}>
          <Icon icon={name} />
          <Typography type="tertiary" text={name} />
        </View>
      ))}
    </View>
    <View style={tw`overflow-hidden rounded-medium py-4`}>
      <WelcomeBackground style={tw`absolute inset-0`} />
      <WelcomeLogo height={96} />
    </View>
    <AddPetImage height={210} />
    <TreatmentCardIcon width={40} height={40} />
  </View>
)
