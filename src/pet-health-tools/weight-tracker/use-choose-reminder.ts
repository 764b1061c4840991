import { useState } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { useBottomSheet, useGlobalDialog } from '~/packages/navigation'
import { useOneAtATime } from '~/packages/ui-kit'
import { useUpdateAnimalHealthToolReminderMutation } from '../pet-health-tools-api'
import { convertReminderOptionToExpiryInterval, type ReminderOptionType } from '../reminder-options'

/** So long the owner sees what is chosen now. */
const SHOWN_MS = 300

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms))

/** Marks the option at once; the sheet closes when the service has it too. */
export const useChooseReminder = ({
  animalId,
  selectedReminderOption,
}: ReactNavigation.SheetParamList['SelectWeightTrackingReminderBottomSheet']) => {
  const [selected, setSelected] = useState(selectedReminderOption)
  const { ref } = useBottomSheet()
  const { showRequestFailure } = useGlobalDialog()
  const [updateReminder] = useUpdateAnimalHealthToolReminderMutation()

  const [choose] = useOneAtATime(async (optionType: ReminderOptionType) => {
    handleEventTracker('health_tool_reminder_frequency_change', { reminder_period: optionType })
    setSelected(optionType)
    const [{ error }] = await Promise.all([
      updateReminder({
        animalId,
        tool: 'weight_tracker',
        expiryInterval: convertReminderOptionToExpiryInterval(optionType),
      }),
      wait(SHOWN_MS),
    ])
    if (!error) return ref?.current?.forceClose()

    setSelected(selected)
    Sentry.captureException('SelectWeightTrackingReminderBottomSheet: Failed to update weight tracker reminder', {
      extra: { error, animalId, optionType },
    })
    showRequestFailure(error)
  })
  return { selected, choose }
}
