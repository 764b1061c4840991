/*
 * Gives both breed screens the same surroundings: a row with a back arrow, a scrolling body and a
 * button whose label follows editMode. BreedFrame blocks touches on the body and sets
 * SavingContext while a save runs. The header and the footer lie outside that block, so a screen
 * has to pass isSaving to BreedButton as well.
 */
import { useNavigation } from '@react-navigation/native'
import type { ReactElement, ReactNode } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { ScrollableShadedWrapper } from '~/packages/ui-kit'
import { Icon, SavingContext } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

/** The row above the step, in place of the navigation's header. */
const AnimalBreedScreenHeader = ({ hideBackButton = false }: { hideBackButton?: boolean }) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  // The box around the arrow stays when the arrow is hidden, so the row keeps its layout.
  return (
    <View testID="AnimalBreedScreenHeader" style={tw`h-12 w-full flex-row items-center px-4`}>
      <View style={tw`h-6 w-6`}>
        {!hideBackButton && (
          <Icon
            icon="ArrowBackIcon"
            size={24}
            fill={colors.icon.default}
            testID="BackBtn"
            accessibilityLabel={t('global.error_boundary.go_back')}
            handlePress={navigation.goBack}
          />
        )}
      </View>
    </View>
  )
}

interface FrameProps {
  /**
   * The search screen leaves this out while results are open.
   */
  footer?: ReactElement
  /** What is on its way to the service can't be changed. */
  isSaving: boolean
  children: ReactNode
}

/** The step's own header above a body that scrolls, and buttons below it. */
export const BreedFrame = ({ footer, isSaving, children }: FrameProps) => (
  <ScrollableShadedWrapper
    header={<AnimalBreedScreenHeader />}
    footer={footer}
    scrollViewProps={{ bounces: false, keyboardShouldPersistTaps: 'handled' }}
  >
    <SavingContext value={isSaving}>
      <View pointerEvents={isSaving ? 'none' : 'auto'} style={tw`px-6 pt-3`}>
        {children}
      </View>
    </SavingContext>
  </ScrollableShadedWrapper>
)

interface ButtonProps {
  editMode: boolean
  testIDs: { create: string; edit: string }
  /**
   * Whether the answer is not yet fit to be saved; a running save is passed apart from this, as
   * isSaving.
   */
  disabled: boolean
  isSaving: boolean
  onPress: () => void
}

/**
 * In edit mode the button says "save" and has no arrow; otherwise it says "continue" with an arrow
 * to the right, as another step follows.
 */
export const BreedButton = ({ editMode, testIDs, disabled, isSaving, onPress }: ButtonProps) => {
  const { t } = useTranslation({ keyPrefix: 'global' })
  return (
    <Button
      testID={testIDs[editMode ? 'edit' : 'create']}
      text={t(editMode ? 'save' : 'continue')}
      icon={editMode ? undefined : { key: 'ArrowRightIcon', position: 'right' }}
      disabled={disabled}
      isLoading={isSaving}
      onPress={onPress}
    />
  )
}
