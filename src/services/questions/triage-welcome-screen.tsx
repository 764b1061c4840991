/*
 * Opens the questions with a picture that depends on the animal type, a title and a text. Its
 * button submits like that of any question, only without answers. The label for starting is used
 * when the question brings no button text of its own.
 */
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { PetHead } from '~/packages/providers'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { getAnimal } from '../triage-slice'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'

/** Says what is going to be asked. */
export const TriageWelcomeScreen = () => {
  const { t } = useTranslation()
  const { animalType } = useSelector(getAnimal)
  const { question, answer, ...request } = useQuestion<'TriageWelcomeScreen'>()
  return (
    <QuestionFrame
      testID="TriageWelcomeScreen"
      question={question}
      {...request}
      next={{
        testID: 'TriageWelcomeScreenSubmit',
        text: t('features.triage.start'),
        // The reference of the question is still sent; the answers are undefined and the event
        // gets an empty list.
        onPress: () => answer(undefined, []),
      }}
    >
      <View style={tw`grow justify-center`}>
        <StepIntro
          picture={<PetHead animalType={animalType} />}
          title={question.key}
          text={question.cta?.description}
          titleTestID="TriageWelcomeScreenTitle"
          textTestID="TriageWelcomeScreenDescription"
        />
      </View>
    </QuestionFrame>
  )
}
