import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import type { QuestionnaireTool } from '../results/result-card'
import { ToolHeader } from '../tool-header'

interface Props {
  tool: QuestionnaireTool
  /** Given once the answers could not be evaluated. */
  onRetry?: () => void
  onClose: () => void
}

/** Stands in the result's place until there is one. */
export const EvaluationView = ({ tool, onRetry, onClose }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  if (onRetry)
    return (
      <SafeAreaView style={tw`flex-1 bg-main pt-2`}>
        <ToolHeader testID="EvaluationFailedHeader" closeTestID="EvaluationFailedClose" onClose={onClose} />
        <LoadFailed testID="EvaluationRetry" onRetry={onRetry} />
      </SafeAreaView>
    )
  return (
    <View testID="ResultViewLoadingSpinner" style={tw`flex-1 items-center justify-center gap-6 bg-main px-6 pb-24`}>
      <Typography
        testID="ResultViewLoadingSpinnerText"
        type="h2"
        text={t(`${tool}.evaluation.loading`)}
        textAlign="center"
      />
      <LoadingSpinner />
    </View>
  )
}
