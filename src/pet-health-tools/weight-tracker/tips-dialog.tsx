/*
 * Explains in three numbered steps how to weigh a pet, in a dialog that the parent opens and
 * closes through visible and setIsVisible.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { AnimalType } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { NumberedSteps } from '../numbered-steps'

interface Props {
  animalType: Pick<AnimalType, 'name'>
  visible: boolean
  setIsVisible: (isVisible: boolean) => void
}

/** How to weigh a pet that doesn't stand still. */
export const TipsDialog = ({ animalType, visible, setIsVisible }: Props) => {
  const { t } = useTranslation()
  const { t: tTips } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker.tips' })
  // The third step names the kind of animal, not the pet, so it reads well for a pet whose name is
  // unknown.
  const steps = [tTips('step_1'), tTips('step_2'), tTips('step_3', { animalName: animalType.name })]

  return (
    <Dialog
      testID="TipsDialog"
      visible={visible}
      title={tTips('title')}
      message={tTips('subtitle')}
      primaryAction={{
        testID: 'GotItButton',
        text: t('features.booking.got_it_button'),
        // The button and onEscape both just report false. The dialog stays open until the parent
        // passes that back as visible.
        onPress: () => setIsVisible(false),
      }}
      onEscape={() => setIsVisible(false)}
    >
      <View testID="TipsDialogContent" accessible style={tw`pb-4`}>
        <NumberedSteps steps={steps} badge="h-9 w-9 bg-btn-primary" isInverted />
      </View>
    </Dialog>
  )
}
