/*
 * Draws one labelled switch whose state lives with the caller: a press goes up through
 * onValueChange, comes back as showSameVetSlots, and is reported to analytics as well.
 */
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { ListItemSwitch } from '~/packages/ui-kit/molecules'

interface Props {
  showSameVetSlots: boolean
  onValueChange: (showSameVetSlots: boolean) => void
}

/** For those who come back to a vet whom they know. */
export const SameVetToggle = ({ showSameVetSlots, onValueChange }: Props) => {
  const { t } = useTranslation()
  return (
    <View style={tw`${COLUMN} flex-row px-6`}>
      <ListItemSwitch
        testId="SameVetToggleSwitch"
        secondaryLabel={t('features.booking.show_same_vet_slots')}
        value={showSameVetSlots}
        onValueChange={isOn => {
          // The caller hears of the change first, so an error thrown by the tracker could not keep
          // the new value from it.
          onValueChange(isOn)
          handleEventTracker('same_vet_toggle', { state: isOn ? 'on' : 'off' })
        }}
      />
    </View>
  )
}
