import type { ReactNode } from 'react'
import { useTranslation } from '~/packages/localisation'
import { StepPage } from '~/packages/ui-kit'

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

/** A step of the wizard in which the owner types. */
export const StepScreen = ({
  editMode = false,
  buttonTestID,
  withArrow = true,
  disabled,
  isSaving,
  onSubmit,
  onSkip,
  ...page
}: Props) => {
  const { t } = useTranslation()
  return (
    <StepPage
      {...page}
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
    />
  )
}
