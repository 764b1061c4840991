/*
 * Draws the buttons below a recommendation, one to go on and one to cancel, and blocks them
 * separately.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Button } from '~/packages/ui-kit/molecules'

interface Props {
  onPrimaryButtonPress: () => void
  onCancelPress: () => void
  primaryButtonText?: string
  /**
   * Disables cancelling too, while the main button shows the progress.
   */
  isLoading: boolean
  /**
   * Blocks only the main button, so that cancelling stays possible after an error.
   */
  isError: boolean
}

export const RecommendationScreenFooter = ({
  onPrimaryButtonPress,
  onCancelPress,
  primaryButtonText = '',
  isLoading,
  isError,
}: Props) => {
  const { t } = useTranslation()
  return (
    <View testID="RecommendationScreenFooter" style={tw`gap-4 px-6`}>
      <Button
        testID="RecommendationScreenPrimaryButton"
        text={primaryButtonText}
        onPress={onPrimaryButtonPress}
        isLoading={isLoading}
        disabled={isError}
      />
      <Button
        testID="RecommendationScreenCancelButton"
        type="secondary"
        text={t('global.cancel')}
        onPress={onCancelPress}
        disabled={isLoading}
      />
    </View>
  )
}
