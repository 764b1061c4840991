/*
 * Fills the screen between the last answer and the result, either with a loading message or with a
 * way to try again. Whether onRetry is given decides between the two, and the header with its
 * close button stays in both.
 */
import { View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Column } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import type { QuestionnaireTool } from '../results/result-card'
import { ToolHeader } from '../tool-header'

interface Props {
  tool: QuestionnaireTool
  /**
   * Only handed on to the failure message, so it has no effect without onRetry.
   */
  failure?: unknown
  /** Given once the answers could not be evaluated. */
  onRetry?: () => void
  onClose: () => void
}

/** Stands in the result's place until there is one. The owner needn't wait for it. */
export const EvaluationView = ({ tool, failure, onRetry, onClose }: Props) => {
  // The loading text is looked up by tool: body_condition reads
  // features.animal_health.body_condition.evaluation.loading. A new tool needs a text under its
  // own name.
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  return (
    <SafeAreaView style={tw`flex-1 bg-main pt-2`}>
      <Column>
        <ToolHeader testID="EvaluationHeader" closeTestID="EvaluationClose" onClose={onClose} />
      </Column>
      {onRetry ? (
        <LoadFailed testID="EvaluationRetry" failure={failure} onRetry={onRetry} />
      ) : (
        <View testID="ResultViewLoadingSpinner" style={tw`flex-1 items-center justify-center gap-6 px-6 pb-24`}>
          <Typography
            testID="ResultViewLoadingSpinnerText"
            type="h2"
            text={t(`${tool}.evaluation.loading`)}
            textAlign="center"
          />
          <LoadingSpinner />
        </View>
      )}
    </SafeAreaView>
  )
}
