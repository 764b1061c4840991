/*
 * Asks a question that is answered with up to 1000 characters. The text lives in local state:
 * useTypedText fills it with an earlier text and passes changes on to the store, and the button
 * reads it to know whether it may be pressed and what to send.
 */
import { useState } from 'react'
import { Platform, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { StepIntro } from '~/packages/ui-kit'
import { ListItemTextArea } from '~/packages/ui-kit/molecules'
import { QuestionFrame } from './question-frame'
import { useQuestion } from './use-question'
import { useTypedText } from './use-typed-text'

const MAX_LENGTH = 1000

/** A question for a longer text. */
export const FreeTextAreaScreen = () => {
  const { t } = useTranslation()
  const { question, answer, ...request } = useQuestion<'FreeTextAreaScreen'>()
  const [text, setText] = useState('')
  // Only an explicit false makes the answer optional; a question that leaves this open counts as
  // required.
  const isRequired = question.required !== false
  // 1000 characters pass and 1001 fail in either case, but an empty text passes only where the
  // answer is optional.
  const isValid = text.length <= MAX_LENGTH && !(isRequired && text === '')

  useTypedText(question, text, setText)

  return (
    <QuestionFrame
      testID="FreeTextAreaScreen"
      question={question}
      {...request}
      next={{
        testID: 'FreeTextAreaScreenSubmit',
        disabled: !isValid,
        // The text goes out twice, as the answer and as what the event tells of it.
        onPress: () => answer([{ reference: question.reference, freeTextAnswer: text }], text),
      }}
    >
      <StepIntro
        title={question.key}
        text={question.cta?.description}
        titleTestID="FreeTextAreaScreenQuestion"
        textTestID="FreeTextAreaScreenSubCopy"
      />
      <View style={tw`mt-2`}>
        <ListItemTextArea
          testID="TriageFreeTextAreaAnswer"
          primaryLabel={null}
          accessibilityLabel={question.key}
          accessibilityRole={Platform.OS === 'android' ? 'none' : undefined}
          value={text}
          onChangeText={({ value }) => setText(value)}
          maxLength={MAX_LENGTH}
          isRequired={isRequired ? { message: t('features.triage.answer_is_required') } : undefined}
          withBorder
          withEditIcon={false}
          autoFocus
        />
      </View>
    </QuestionFrame>
  )
}
