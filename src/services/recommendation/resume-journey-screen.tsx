import { useRoute } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { goBack, useGlobalDialog, type ScreenRoute } from '~/packages/navigation'
import { Dialog, useOneAtATime } from '~/packages/ui-kit'
import { isTriageStartError } from '../journey/node-errors'
import { useTriageJourney } from '../journey/use-triage-journey'

/** Asks whether to go on with a journey that was left halfway. */
export const ResumeJourneyScreen = () => {
  const { t } = useTranslation()
  const { checkpoints } = useRoute<ScreenRoute<'ResumeJourneyScreen'>>().params
  const { resume, startOver } = useTriageJourney()
  const { showRequestFailure } = useGlobalDialog()
  const [goOn] = useOneAtATime(async (act: () => Promise<{ error?: unknown }>) => {
    const { error } = await act()
    if (error && !isTriageStartError(error)) showRequestFailure(error)
  })

  return (
    <Dialog
      testID="ResumeTriageDialog"
      title={t('features.triage.resume_journey_dialog_title')}
      message={t('features.triage.resume_journey_dialog_subtitle')}
      actionDirection="vertical"
      primaryAction={{
        testID: 'ResumeTriageDialogResumeButton',
        text: t('features.triage.resume_journey_dialog_resume_button'),
        onPress: () => goOn(() => resume(checkpoints)),
      }}
      secondaryAction={{
        testID: 'ResumeTriageDialogRestartButton',
        text: t('features.triage.resume_journey_dialog_restart_button'),
        type: 'secondary',
        onPress: () => goOn(startOver),
      }}
      closeAction={{
        testID: 'ResumeTriageDialogCloseButton',
        text: t('global.close'),
        type: 'tertiary',
        onPress: () => goBack(),
      }}
    />
  )
}
