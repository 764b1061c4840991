/*
 * Offers Next, which saves the weight, and Skip, which leaves the step without one; validity,
 * saving and both actions come from the screen.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Button } from '~/packages/ui-kit/molecules'

interface Props {
  /**
   * When false, only Next is disabled. Skip takes no notice of it, so an owner who doesn't know
   * the weight can still move on.
   */
  isFormValid: boolean
  isSaving: boolean
  onSave: () => void
  onSkip: () => void
}

/** The buttons of the weight as a step of adding a pet. */
export const FooterOnboarding = ({ isFormValid, isSaving, onSave, onSkip }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animals' })
  return (
    <View style={tw`${COLUMN} gap-4 p-6`}>
      <Button
        testID="AnimalWeightButton"
        text={t('next')}
        icon={{ key: 'ArrowRightIcon', position: 'right' }}
        disabled={!isFormValid}
        isLoading={isSaving}
        onPress={onSave}
      />
      <Button testID="AnimalWeightButtonSkip" type="tertiary" text={t('skip')} onPress={onSkip} />
    </View>
  )
}
