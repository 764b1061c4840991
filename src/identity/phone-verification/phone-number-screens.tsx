/*
 * Draws the form for a phone number, shared by a step of the onboarding and a screen of the
 * account area, which differ in the target they pass on. On mounting it starts to load the
 * numbering plans and then calls `resumeCheck`, which can lead on to a code that is still awaited.
 * The button validates the form and hands its values to `onSubmitForVerification`, which already
 * knows the target for after the code.
 */
import { useEffect } from 'react'
import { useWatch } from 'react-hook-form'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper, StepIntro } from '~/packages/ui-kit'
import { SavingContext } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { StepHeader } from '../onboarding/step-header'
import { PhoneNumberInput } from './phone-number-input'
import { loadNumberingPlans, useUpdatePhoneNumber, type SuccessTarget } from './use-update-phone-number'

const PhoneNumberScreen = ({ onSuccessNavigation }: { onSuccessNavigation: SuccessTarget }) => {
  const { t, form, resumeCheck, onSubmitForVerification } = useUpdatePhoneNumber()
  const { isSubmitting } = form.formState
  const submit = form.handleSubmit(onSubmitForVerification(onSuccessNavigation))
  // Decides whether the button can be pressed, not whether the number is valid: with a country
  // chosen, '12' enables it, and the form's rules refuse it on submit for being shorter than 3.
  const isComplete = useWatch({ control: form.control, name: ['countryCode', 'phoneNumber'] }).every(
    part => part !== '',
  )

  // They are there by the time the number is typed.
  useEffect(() => void loadNumberingPlans(), [])

  // eslint-disable-next-line react-hooks/exhaustive-deps -- once: who comes back from the code wants to change the number
  useEffect(() => resumeCheck(onSuccessNavigation), [])

  // While the form is being submitted the fields take no touches, so that the number on the screen
  // stays the one being sent.
  return (
    <ScrollableShadedWrapper
      scrollViewProps={{ keyboardShouldPersistTaps: 'handled' }}
      header={<StepHeader testID="AddPhoneNumberScreenHeader" backButtonTestID="UpdatePhoneNumberScreenBackButton" />}
      footer={
        <View style={tw`px-6`}>
          <Button
            testID="SendPinButton"
            text={t('continue')}
            disabled={!isComplete}
            isLoading={isSubmitting}
            onPress={submit}
          />
        </View>
      }
    >
      <View style={tw`gap-6 px-6`} pointerEvents={isSubmitting ? 'none' : 'auto'}>
        <StepIntro title={t('title')} />
        <SavingContext value={isSubmitting}>
          <PhoneNumberInput control={form.control} autoFocus />
        </SavingContext>
      </View>
    </ScrollableShadedWrapper>
  )
}

/** A step of the onboarding. */
export const AddPhoneNumberScreen = () => <PhoneNumberScreen onSuccessNavigation="AddressCaptureScreen" />

/** Opened from the account area. */
export const UpdatePhoneNumberScreen = () => <PhoneNumberScreen onSuccessNavigation="Account" />
