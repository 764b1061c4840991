/*
 * Draws the button at the foot of an onboarding step: a plain save button in edit mode, else a
 * continue button with an arrow.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Button } from '~/packages/ui-kit/molecules'

interface Props {
  /** Opened from the account area: the button saves, and leads nowhere else. */
  editMode: boolean
  disabled: boolean
  onPress: () => void
  testID: string
  iconTestID: string
}

/**
 * `button` gathers `disabled`, `onPress` and `testID`, so both variants behave alike. `iconTestID`
 * is kept out of it, as it belongs to the arrow.
 */
export const StepFooter = ({ editMode, iconTestID, ...button }: Props) => {
  const { t } = useTranslation()
  return (
    <View style={tw`px-6`}>
      {editMode ? (
        <Button {...button} text={t('global.save')} />
      ) : (
        <Button
          {...button}
          text={t('features.identity.continue')}
          icon={{ key: 'ArrowRightIcon', position: 'right', testID: iconTestID }}
        />
      )}
    </View>
  )
}
