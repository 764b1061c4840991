import type { ReactNode } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper, StepIntro } from '~/packages/ui-kit'

interface Props {
  testID?: string
  title: string
  titleTestID?: string
  text?: string
  /** Another button text, and no way to skip: one fact of a pet is edited. */
  editMode?: boolean
  buttonTestID: string
  withArrow?: boolean
  disabled?: boolean
  isSaving?: boolean
  onSubmit: () => void
  /** Leaves the question open. */
  onSkip?: () => void
  children: ReactNode
}

/** A step in which the owner types: the question, the field, and the buttons above the keyboard. */
export const StepScreen = ({
  testID,
  title,
  titleTestID,
  text,
  editMode = false,
  buttonTestID,
  withArrow = true,
  disabled,
  isSaving,
  onSubmit,
  onSkip,
  children,
}: Props) => {
  const { t } = useTranslation()
  return (
    <SafeAreaView testID={testID} edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <BottomActionsWrapper
        buttonProps={{
          testID: buttonTestID,
          text: t(editMode ? 'global.save' : 'features.animals.next'),
          icon: editMode || !withArrow ? undefined : { key: 'ArrowRightIcon', position: 'right' },
          disabled,
          isLoading: isSaving,
          onPress: onSubmit,
        }}
        secondButtonProps={
          onSkip && !editMode
            ? { testID: 'SkipButton', type: 'tertiary', text: t('features.animals.skip'), onPress: onSkip }
            : undefined
        }
      >
        <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={tw`px-6 pt-2`}>
          <StepIntro title={title} titleTestID={titleTestID} text={text} />
          <View style={tw`mt-4`}>{children}</View>
        </ScrollView>
      </BottomActionsWrapper>
    </SafeAreaView>
  )
}
