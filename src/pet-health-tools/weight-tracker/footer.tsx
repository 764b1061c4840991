/*
 * Closes the screen's column with one of two views. While a weight is being entered, or during
 * onboarding, it shows the weighing tips, with a save button unless onboarding brings its own.
 * Once a weight is known and nothing is edited, it shows the reminder setting and the way to the
 * other health tools. It holds no state: the screen decides the view through its flags.
 */
import { useNavigation } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useBottomSheet } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { colors, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { convertExpiryIntervalToReminderOption } from '../reminder-options'
import { WeighingTips } from './weighing-tips'

interface Props {
  animal: Pick<Animal, 'id' | 'animalType'>
  hasWeightTrackingData: boolean
  isEditing: boolean
  /** The wizard has buttons of its own. */
  showOnlyTips: boolean
  /**
   * Null when no interval is known, for instance when the history didn't load.
   */
  expiryInterval: number | null
  isSaving: boolean
  onSave: () => void
}

/** The button that logs the weight, or the reminder of the next weighing. */
export const Footer = ({
  animal,
  hasWeightTrackingData,
  isEditing,
  showOnlyTips,
  expiryInterval,
  isSaving,
  onSave,
}: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker' })
  // All three conditions are needed: without a weight there is nothing to follow up, while editing
  // the save button has to show, and onboarding has to stay free of links that lead out of it.
  if (hasWeightTrackingData && !isEditing && !showOnlyTips)
    return <Reminder animalId={animal.id} expiryInterval={expiryInterval} />

  return (
    <View testID="FooterEditing" style={tw`${COLUMN} gap-2 px-6 py-4`}>
      {!showOnlyTips && (
        <Button
          testID="AnimalWeightButton"
          text={t(hasWeightTrackingData ? 'update_weight' : 'log_weight')}
          isLoading={isSaving}
          onPress={onSave}
        />
      )}
      <WeighingTips animalType={animal.animalType} />
    </View>
  )
}

/**
 * A component of its own, so that its navigation and sheet hooks run only while the reminder is
 * shown.
 */
const Reminder = ({ animalId, expiryInterval }: { animalId: number; expiryInterval: number | null }) => {
  // Two translators, because an option carries its full key, while the texts of this view are
  // looked up under the tracker's prefix.
  const { t } = useTranslation()
  const { t: tTracker } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker' })
  const navigation = useNavigation()
  const { openBottomSheet } = useBottomSheet()
  // May find no option. The label is then empty, and the sheet opens without a selected one.
  const option = convertExpiryIntervalToReminderOption(expiryInterval)
  // The label goes into the middle of a sentence, so its first letter is made small below: "Every
  // month" would become "every month". An empty label passes through unchanged.
  const label = option ? t(option.translation) : ''

  return (
    <View testID="FooterNotEditing">
      <View style={tw`border-b border-t border-black-5`}>
        <View style={tw`${COLUMN} flex-row items-center gap-3 py-2 pl-6 pr-2`}>
          <Icon icon="InfoIcon" size={24} fill={colors.icon.default} />
          <Typography
            testID="AnimalWeightInfoText"
            text={tTracker('reminder.cta_description', {
              reminderOption: label.charAt(0).toLowerCase() + label.slice(1),
            })}
            extraStyle="flex-1 text-black-1"
          />
          <Button
            testID="SetReminderButton"
            type="tertiary"
            text={tTracker('reminder.cta')}
            onPress={() =>
              openBottomSheet('SelectWeightTrackingReminderBottomSheet', {
                animalId,
                selectedReminderOption: option?.type,
                snapPoints: [300, '50%'],
              })
            }
          />
        </View>
      </View>
      <View style={tw`${COLUMN} p-6`}>
        <Button
          testID="SeeAllHealthChecksButton"
          type="secondary"
          text={tTracker('all_health_checks')}
          onPress={() => navigation.navigate('SeeAllHealthToolsScreen', { animalId })}
        />
      </View>
    </View>
  )
}
