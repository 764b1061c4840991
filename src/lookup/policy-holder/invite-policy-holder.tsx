/*
 * Lets an owner who does not hold the policy send a message to the holder, and then either wait or
 * go on without insurance. Waiting resets the navigation to the home screen. Going on is confirmed
 * in a dialog first, and then leaves the lookup; where that leads depends on the new-pet flag in
 * the store, which the insurer list wrote when it opened.
 */
import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { resetToHome, type ScreenRoute } from '~/packages/navigation'
import { shareMessage } from '~/packages/platform/share'
import { useGetAnimalQuery } from '~/packages/service-access'
import { Dialog, StepPage, useDialog, useOneAtATime } from '~/packages/ui-kit'
import { Button } from '~/packages/ui-kit/molecules'
import { leaveLookup } from '../leave-lookup'
import { useIsNewAnimal } from '../use-is-new-animal'
import { usePartner } from '../use-partner'
import { policyholderNeedHelpNowClickEvent, policyholderWaitForHolderClickEvent } from './policy-holder-events'

/** Only the holder can add the policy, and then share the pet. */
export const InvitePolicyHolder = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.invite_policy_holder_screen' })
  const { animalId, partnerId } = useRoute<ScreenRoute<'InvitePolicyHolder'>>().params
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const { data: animal } = useGetAnimalQuery(animalId)
  const { isNewAnimal } = useIsNewAnimal()
  const insuranceName = usePartner(partnerId)?.insurance.name

  const [share] = useOneAtATime(async () => {
    try {
      // The empty name covers a pet that has not been loaded yet; the share button shows as
      // loading for that time.
      await shareMessage(t('share_message', { pet: animal?.name ?? '' }))
    } catch (error) {
      // A failed share is reported and not thrown further, so the owner stays on this screen and
      // can try again or choose another way.
      Sentry.captureException(error, { extra: { place: 'InvitePolicyHolder' } })
    }
  })
  const wait = () => {
    // The name is missing while the insurers load or when none has this id. The event is left out
    // then, but the owner still gets home.
    if (insuranceName) policyholderWaitForHolderClickEvent(insuranceName)
    resetToHome('Home')
  }
  // Runs from the dialog's continue button; the help button on the screen merely opens that
  // dialog.
  const goOnWithoutInsurance = () => {
    closeDialog()
    if (insuranceName) policyholderNeedHelpNowClickEvent(insuranceName)
    // A pet that is just being added still has its created page to come. For a pet that existed
    // before, no target is named.
    leaveLookup(isNewAnimal ? { name: 'AnimalCreatedScreen', params: { animalId } } : undefined)
  }

  return (
    <>
      <StepPage
        testID="AnimalHolder"
        title={t('title')}
        text={t('description')}
        textAlign="left"
        buttonProps={{ testID: 'WaitButton', text: t('wait_button'), onPress: wait }}
        secondButtonProps={{
          type: 'tertiary',
          testID: 'HelpNowButton',
          text: t('help_now_button'),
          onPress: openDialog,
        }}
      >
        <Button type="secondary" testID="ShareButton" text={t('share_button')} isLoading={!animal} onPress={share} />
      </StepPage>
      <Dialog
        testID="HelpNowDialog"
        visible={dialogVisible}
        title={t('help_dialog_title')}
        message={t('help_dialog_description')}
        actionDirection="vertical"
        primaryAction={{
          testID: 'HelpNowDialogContinueButton',
          text: t('help_dialog_continue_button'),
          onPress: goOnWithoutInsurance,
        }}
        secondaryAction={{
          testID: 'HelpNowDialogCancelButton',
          text: t('help_dialog_cancel_button'),
          onPress: closeDialog,
        }}
        onEscape={closeDialog}
      />
    </>
  )
}
