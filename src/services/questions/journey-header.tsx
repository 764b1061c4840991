/*
 * Draws the top bar of the journey with a close icon and, if the caller can go back, a back icon.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon } from '~/packages/ui-kit/atoms'

interface Props {
  /** Without it there is no way back. */
  onBack?: () => void
  onClose: () => void
  /**
   * Also the stem for the icons: "QuestionScreenHeader" gives "QuestionScreenHeaderBackIcon" and
   * "QuestionScreenHeaderCloseIcon".
   */
  testID: string
}

/** Back at the left, close at the right: both where the native headers have theirs. */
export const JourneyHeader = ({ onBack, onClose, testID }: Props) => {
  const { t } = useTranslation()
  // The left box is there even without a back icon. With justify-between, a close icon that stood
  // alone would move to the left edge.
  return (
    <View testID={testID} style={tw`h-12 flex-row items-center justify-between px-4`}>
      <View style={tw`h-6 w-6`}>
        {onBack && (
          <Icon
            icon="ArrowBackIcon"
            size={24}
            fill={colors.icon.default}
            accessibilityRole="button"
            accessibilityLabel={t('global.error_boundary.go_back')}
            handlePress={onBack}
            testID={`${testID}BackIcon`}
          />
        )}
      </View>
      <View style={tw`h-6 w-6`}>
        <Icon
          icon="CancelIcon"
          size={24}
          fill={colors.icon.default}
          accessibilityRole="button"
          accessibilityLabel={t('global.close')}
          handlePress={onClose}
          testID={`${testID}CloseIcon`}
        />
      </View>
    </View>
  )
}
