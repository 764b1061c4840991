import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Icon, iconExists, Typography } from '~/packages/ui-kit/atoms'
import { iconRegistry } from '~/packages/ui-kit/atoms/icon/icon-registry'
import { DeveloperScreen } from '../developer-screen'

/** Some have a picture in other editions alone. */
const names = Object.keys(iconRegistry).filter(iconExists).sort()

/** Every icon of the edition by its name. */
export const DeveloperMenuCheckDesignIcons = () => (
  <DeveloperScreen background="bg-white-1" contentStyle="gap-4 pt-2">
    {names.map(name => (
      <View key={name} style={tw`items-center gap-1`}>
        {/* The logo is light. */}
        <View style={tw`${name === 'Logo' ? 'rounded bg-dark px-2' : ''}`}>
          <Icon icon={name} size={40} fill="" />
        </View>
        <Typography type="body" text={name} />
      </View>
    ))}
  </DeveloperScreen>
)
