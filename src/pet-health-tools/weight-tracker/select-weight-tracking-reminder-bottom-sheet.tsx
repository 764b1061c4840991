/*
 * Lists the reminder options as a group of radio buttons and marks the chosen one. The options
 * come from a shared list, while useChooseReminder keeps the selection and handles a press, so
 * this component has no state of its own.
 */
import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { reminderOptions } from '../reminder-options'
import { useChooseReminder } from './use-choose-reminder'

/** How soon the owner is reminded of the next weighing. */
export const SelectWeightTrackingReminderBottomSheet = () => {
  // The cast isn't checked when the app runs: whoever opens the sheet has to pass these params, as
  // the tracker's footer does.
  const params = useRoute().params as ReactNavigation.SheetParamList['SelectWeightTrackingReminderBottomSheet']
  // Without a prefix, since each option brings its full translation key.
  const { t } = useTranslation()
  const { selected, choose } = useChooseReminder(params)
  const title = t('features.animal_health.weight_tracker.reminder.title')

  return (
    <View role="radiogroup" aria-label={title} style={tw`${COLUMN} flex-1 bg-white-1 px-6 pt-2`}>
      <Typography type="h3" text={title} extraStyle="mb-2" />
      {reminderOptions.map(({ type, translation }) => {
        // With no reminder chosen yet, no type matches and all buttons stay empty. Icon, colour
        // and the state told to screen readers all hang on this one value, so they can't disagree.
        const isSelected = type === selected
        return (
          <Touchable
            key={type}
            testID={`ReminderOption_${type}`}
            accessibilityRole="radio"
            aria-checked={isSelected}
            style={tw`min-h-12 flex-row items-center gap-4`}
            onPress={() => void choose(type)}
          >
            <Icon
              testID="reminderOptionRadioButton"
              icon={isSelected ? 'RadioButtonSelectedIcon' : 'RadioButtonIcon'}
              size={24}
              fill={isSelected ? colors.accent : colors.icon.default}
            />
            <Typography type="primary" text={t(translation)} extraStyle="shrink" />
          </Touchable>
        )
      })}
    </View>
  )
}
