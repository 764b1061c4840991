/*
 * Shows a pet's details in a dialog and lets the owner go on only after ticking a box. Pressing
 * confirm without the tick raises a warning, and ticking clears it. With the tick, the dialog
 * closes and the caller is told. Both flags live as long as the component stays mounted, so hiding
 * the dialog does not reset them; a caller that changes the pet has to mount it anew.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { formatToStringDate, useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { colors, tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Checkbox, ListItemDivider } from '~/packages/ui-kit/molecules'

interface Props {
  animal: Animal
  visible: boolean
  onDialogClose: () => void
  /**
   * Called with true after a ticked confirmation. Cancelling or escaping calls `onDialogClose`
   * alone.
   */
  onConfirm: (isConfirmed: boolean) => void
}

/** Medicine is for one pet alone: the owner confirms which. */
export const PetDetailsConfirmation = ({ animal, visible, onDialogClose, onConfirm }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.services.pet_details_dialog' })
  const [isTicked, setIsTicked] = useState(false)
  const [isWarned, setIsWarned] = useState(false)

  const { name, animalType, race, birthdate, gender } = animal
  // Details that are missing become falsy and are filtered out, so they leave no blank line. A
  // type "Dog" with the race "Poodle" reads "Dog, Poodle", and without a race just "Dog".
  const details = [
    name && t('name', { name }),
    animalType.name && t('type', { type: race ? `${animalType.name}, ${race}` : animalType.name }),
    birthdate && t('dob', { dob: formatToStringDate(birthdate, undefined, undefined, false, 'short') }),
    gender.name && t('gender', { gender: gender.name }),
  ].filter(Boolean)

  const confirm = () => {
    // The button can be pressed without the tick, which is how the warning comes up. The dialog
    // then stays open and neither callback runs.
    if (!isTicked) return setIsWarned(true)
    onDialogClose()
    onConfirm(true)
  }

  return (
    <Dialog
      testID="PetDetailsDialog"
      visible={visible}
      title={t('title', { pet: name })}
      actionDirection="vertical"
      onEscape={onDialogClose}
      primaryAction={{ testID: 'ConfirmButton', text: t('confirm_button'), onPress: confirm }}
      secondaryAction={{ testID: 'CancelButton', text: t('cancel_button'), onPress: onDialogClose }}
    >
      <Typography type="body" text={t('subtitle')} extraStyle="text-black-1" />
      <View accessible style={tw`my-4 gap-1`}>
        {details.map(detail => (
          <Typography key={detail} type="body" text={detail} extraStyle="text-black-1" />
        ))}
      </View>
      {isWarned && (
        <ListItemDivider
          marginLeft="zero"
          marginRight="zero"
          extraStyle="border-warning"
          icon={{ icon: 'WarningIcon', size: 24, fill: colors.warning }}
        />
      )}
      <View style={tw`pb-6 pt-2`}>
        <Checkbox
          checked={isTicked}
          warning={isWarned}
          text={t('confirm_text')}
          onChange={isChecked => {
            // Unticking does not bring the warning back; only the next press of confirm does.
            setIsTicked(isChecked)
            if (isChecked) setIsWarned(false)
          }}
        />
      </View>
    </Dialog>
  )
}
