import { useEffect } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useBackKey } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { ModalWindow } from '~/packages/ui-kit'
import { Fade, Veil } from '~/packages/ui-kit/atoms'
import { useContentCardsBraze } from '~/src/content-cards'
import { CheckinSteps } from './checkin-steps'
import { useCheckinFlow } from './use-checkin-flow'

/** Asks how the pet is, above the screen on display. */
export const CheckinFlowDialog = () => {
  const { t } = useTranslation()
  const checkin = useCheckinFlow()
  const { isActive, currentStep, closeWithAnimation } = checkin

  useContentCardsBraze() // asked for now, so that the owner's tips and offers are there with the recommendations
  useBackKey(closeWithAnimation)
  // Its screen may also go with all others, as after a call.
  useEffect(() => () => void closeWithAnimation(), [closeWithAnimation])

  return (
    <ModalWindow
      transparent
      statusBarTranslucent
      visible={isActive}
      onRequestClose={closeWithAnimation}
      aria-label={t('features.checkin_flow.general_checkin.title')}
      testID="CheckinFlowDialog"
    >
      {currentStep !== 'final' && (
        <Fade inMs={0} outMs={200} style={tw`flex-1 bg-backdrop`}>
          <View style={tw`flex-1 items-center justify-center`}>
            <CheckinSteps {...checkin} />
          </View>
          <Veil key={currentStep} />
        </Fade>
      )}
    </ModalWindow>
  )
}
