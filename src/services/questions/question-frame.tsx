/*
 * Lays out a question: header on top, the question itself in a scroll view, and a button at the
 * foot if next is given. While an answer is on its way, isLoading reaches the header, the wrapper
 * and the button directly, and the content through SavingContext.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper } from '~/packages/ui-kit'
import { SavingContext } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import type { QuestionParams } from '../triage-node'
import { QuestionScreenHeader } from './question-screen-header'

interface Props {
  testID: string
  /**
   * Hiding the back button also changes the back key, which then cancels the journey instead of
   * stepping back.
   */
  question: Pick<QuestionParams, 'cta' | 'hideHeaderBackButton'>
  isLoading: boolean
  hasFailed: boolean
  /** The button that hands in the answer. A question that one tap answers has none. */
  next?: { onPress: () => void; disabled?: boolean; text?: string; testID: string }
  children: ReactNode
}

/** What all questions of the journey share. Heading, answers and button keep their places from one to the next. */
export const QuestionFrame = ({ testID, question, isLoading, hasFailed, next, children }: Props) => {
  const { t } = useTranslation()
  // The button takes the question's own text first, then the screen's, then the general one.
  // Because of || an empty string falls through as well.
  return (
    <SavingContext value={isLoading}>
      <ScrollableShadedWrapper
        testID={testID}
        loadingTestID={`${testID}Loader`}
        isLoading={isLoading}
        hasFailed={hasFailed}
        header={<QuestionScreenHeader hideBackButton={question.hideHeaderBackButton} isAnswering={isLoading} />}
        footer={
          next && (
            <View style={tw`px-6`}>
              <Button
                {...next}
                isLoading={isLoading}
                text={question.cta?.buttonText || next.text || t('features.triage.next')}
              />
            </View>
          )
        }
        scrollViewProps={{ bounces: false, overScrollMode: 'never', keyboardShouldPersistTaps: 'handled' }}
      >
        <View style={tw`grow px-6 pt-2`}>{children}</View>
      </ScrollableShadedWrapper>
    </SavingContext>
  )
}
