/*
 * Asks a question that is answered with a short text, which a form holds under the name "answer".
 * useTypedText writes an earlier text into that form and keeps the store up to date with what is
 * typed.
 */
import { useCallback } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { TextField } from '~/packages/ui-kit/molecules'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'
import { useTypedText } from './use-typed-text'

/** A question for a few words. */
export const FreeTextInputScreen = () => {
  const { question, answer, ...request } = useQuestion<'FreeTextInputScreen'>()
  const { control, setValue } = useForm({ defaultValues: { answer: '' } })
  // Watching the field renders the screen again as it changes, so the button and the stored text
  // follow the typing.
  const text = useWatch({ control, name: 'answer' })

  // useTypedText builds its own callback from this one, so without useCallback both would be new
  // at each render.
  useTypedText(
    question,
    text,
    useCallback(typed => setValue('answer', typed), [setValue]),
  )

  return (
    <QuestionFrame
      testID="FreeTextInputScreen"
      question={question}
      {...request}
      next={{
        testID: 'FreeTextInputScreenSubmit',
        disabled: text === '',
        onPress: () => answer([{ reference: question.reference, freeTextAnswer: text }], text),
      }}
    >
      <StepIntro
        title={question.key}
        text={question.cta?.description}
        titleTestID="FreeTextInputScreenQuestion"
        textTestID="FreeTextInputScreenSubCopy"
      />
      <View style={tw`mt-4`}>
        <TextField
          testID="TriageFreeTextInputAnswer"
          control={control}
          name="answer"
          isRequired
          autoFocus
          accessibilityLabel={question.key}
        />
      </View>
    </QuestionFrame>
  )
}
