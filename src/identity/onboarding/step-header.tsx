import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon } from '~/packages/ui-kit/atoms'

interface Props {
  testID?: string
  backButtonTestID: string
}

/** The row above a step that draws its own header. The first step has nothing to go back to. */
export const StepHeader = ({ testID, backButtonTestID }: Props) => {
  const { t } = useTranslation()
  const { key } = useRoute()
  const navigation = useNavigation()
  // `canGoBack` would also count a dialog that lies above the step.
  const isFirst = navigation.getState()?.routes[0]?.key === key
  return (
    <View testID={testID} style={tw`h-12 flex-row items-center px-4`}>
      {!isFirst && (
        <Icon
          icon="ArrowBackIcon"
          size={24}
          fill={colors.icon.default}
          testID={backButtonTestID}
          accessibilityRole="button"
          accessibilityLabel={t('global.error_boundary.go_back')}
          handlePress={navigation.goBack}
        />
      )}
    </View>
  )
}
