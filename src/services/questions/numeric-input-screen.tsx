/*
 * Asks for a number and sends it as text. The field is given one function that turns commas into
 * points and another that checks the result, and the button uses the same check.
 */
import { useCallback } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { TextField } from '~/packages/ui-kit/molecules'
import { modifyNumericQuestionValue, numericQuestionMatchPattern } from './numeric-question'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'
import { useTypedText } from './use-typed-text'

export const NumericInputScreen = () => {
  const { question, answer, ...request } = useQuestion<'NumericInputScreen'>()
  const { control, setValue } = useForm({ defaultValues: { answer: '' } })
  // This stays a string, so "12.50" is sent with its last zero.
  const number = useWatch({ control, name: 'answer' })

  // The callback is kept stable because the one that useTypedText makes depends on it.
  useTypedText(
    question,
    number,
    useCallback(typed => setValue('answer', typed), [setValue]),
  )

  // The button follows the pattern at each keystroke: "12" enables it, "12." disables it while the
  // decimals are missing, and "12.5" enables it again. An empty text doesn't match either.
  return (
    <QuestionFrame
      testID="NumericInputScreen"
      question={question}
      {...request}
      next={{
        testID: 'NumericInputScreenSubmit',
        disabled: !numericQuestionMatchPattern(number),
        onPress: () => answer([{ reference: question.reference, number }], number),
      }}
    >
      <StepIntro
        title={question.key}
        text={question.cta?.description}
        titleTestID="NumericInputScreenQuestion"
        textTestID="NumericInputScreenSubCopy"
      />
      <View style={tw`mt-4 w-32 self-center`}>
        <TextField
          testID="NumericInputScreenInput"
          control={control}
          name="answer"
          isRequired
          autoFocus
          keyboardType="decimal-pad"
          textAlign="right"
          accessibilityLabel={question.key}
          matchPattern={numericQuestionMatchPattern}
          modifyValue={modifyNumericQuestionValue}
        />
      </View>
    </QuestionFrame>
  )
}
