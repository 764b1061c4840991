import { useEffect } from 'react'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useGlobalDialog } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Column, SelectableQuestion } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { LoadFailed } from '~/packages/ui-kit/molecules'
import { useFallbackConcernAreaQuestion } from './use-fallback-concern-area-question'

/** For editions whose owners don't choose a service: what the pet needs help with decides it. */
export const FallbackSelectConcernAreaScreen = () => {
  const { showRequestFailure } = useGlobalDialog()
  const { question, options, isLoading, isError, error, reload, submitAnswer } = useFallbackConcernAreaQuestion()

  useEffect(() => {
    if (isError) showRequestFailure(error)
  }, [isError, error, showRequestFailure])

  if (isLoading)
    return (
      <SafeAreaView edges={['bottom']} style={tw`flex-1 bg-main`}>
        <LoadingSpinner fullScreen testID="SelectAreaOfConcernLoader" />
      </SafeAreaView>
    )

  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      {options.length === 0 ? (
        <LoadFailed testID="SelectAreaOfConcernRetry" failure={error} onRetry={reload} />
      ) : (
        <Column style={tw`flex-1 px-6 pt-2`}>
          <SelectableQuestion
            testID="SelectableQuestionsAreaOfConcern"
            question={question.text}
            options={options}
            onOptionSelect={area => submitAnswer(question.key, area)}
            scrollViewProps={{ bounces: false }}
          />
        </Column>
      )}
    </SafeAreaView>
  )
}
