import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { Icon, Typography } from '~/packages/ui-kit/atoms'

interface Props {
  isVisible: boolean
  heading: string
  testID?: string
}

/** Tells for a moment what was reached. It has no button: whoever shows it also hides it. */
export const SuccessDialog = ({ isVisible, heading, testID }: Props) => (
  <Dialog visible={isVisible} accessibilityLabel={heading} containerStyle={tw`w-4/5 self-center`}>
    <View style={tw`items-center gap-4 pb-3`}>
      <Icon icon="SuccessIcon" size={80} />
      <Typography type="h2" text={heading} textAlign="center" extraStyle="text-3xl" testID={testID} />
    </View>
  </Dialog>
)
