/*
 * Draws the bar above the questionnaire: back, close, the step count and the progress. Count,
 * progress and back button exist only while questions are being asked; before that the header
 * offers just closing.
 */
import { View, type ViewStyle } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useBackKey } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Fade, Gliding, Typography } from '~/packages/ui-kit/atoms'
import { ToolHeader } from '../tool-header'
import type { QuestionnaireState } from './use-questionnaire-state'

interface Props {
  state: QuestionnaireState
  /**
   * Counted from zero, with -1 before the first question, for which no count is shown. A step of 2
   * with a `count` of 5 reads as 3 and 5.
   */
  step: number
  count: number
  /**
   * Brings the width and the opacity of the filled part; the track behind it keeps a height of its
   * own, so the content doesn't jump when the progress appears.
   */
  progressBarStyle: ViewStyle
  onBack: () => void
  onClose: () => void
}

export const QuestionnaireHeader = ({ state, step, count, progressBarStyle, onBack, onClose }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.body_condition' })
  const isInProgress = state === 'in-progress'
  // The device's back key does what the header offers: one question back while in progress,
  // otherwise it closes the tool.
  useBackKey(isInProgress ? onBack : onClose)

  return (
    <View style={tw`gap-2`}>
      <ToolHeader
        testID="QuestionnaireHeader"
        backTestID="QuestionnaireHeaderBackButton"
        closeTestID="QuestionnaireHeaderCloseButton"
        onBack={isInProgress ? onBack : undefined}
        onClose={onClose}
      >
        {isInProgress && step > -1 && (
          <Fade inMs={200} outMs={200}>
            <Typography
              testID="QuestionnaireHeaderStepsCount"
              type="primary"
              text={`${step + 1} ${t('step_counter')} ${count}`}
            />
          </Fade>
        )}
      </ToolHeader>
      <View style={tw`h-1`}>
        {isInProgress && (
          <Fade inMs={200} outMs={200} testID="QuestionnaireHeaderProgressBar" style={tw`h-1 bg-black-5`}>
            <Gliding ms={250} style={[tw`h-1 bg-btn-primary`, progressBarStyle]} />
          </Fade>
        )}
      </View>
    </View>
  )
}
