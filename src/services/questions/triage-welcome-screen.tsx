import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'

/** Says what is going to be asked. */
export const TriageWelcomeScreen = () => {
  const { t } = useTranslation()
  const { question, answer, ...request } = useQuestion<'TriageWelcomeScreen'>()
  return (
    <QuestionFrame
      testID="TriageWelcomeScreen"
      question={question}
      {...request}
      next={{
        testID: 'TriageWelcomeScreenSubmit',
        text: t('features.triage.start'),
        onPress: () => answer(undefined, []),
      }}
    >
      <View style={tw`grow justify-center`}>
        <StepIntro
          title={question.key}
          text={question.cta?.description}
          titleTestID="TriageWelcomeScreenTitle"
          textTestID="TriageWelcomeScreenDescription"
        />
      </View>
    </QuestionFrame>
  )
}
