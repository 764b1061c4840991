/*
 * Shows a button that has the insurer send the owner's pets once more, with a spinner dialog over
 * the screen while the request runs. Success is announced by a global alert. A failure stays in
 * the mutation's `error` and is drawn as a `PartnerLookup`, which is given `reset` to clear it;
 * errors for which `wasTold` holds are left out, so that nobody reads of them twice.
 */
import { View } from 'react-native'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { useUser, wasTold } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Dialog, useOneAtATime } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { PartnerLookup } from './partner-lookup'
import { useResyncAnimals } from './use-resync-animals'

const NOTICE_MS = 2500

/** Asks the insurer again, for pets that were insured since. */
export const ResyncAnimals = () => {
  const { t } = useTranslation({ keyPrefix: 'features.account' })
  const { user } = useUser()
  const { showAlert } = useGlobalDialog()
  const { resyncAnimals, error, reset } = useResyncAnimals()

  const [resync, isRetrieving] = useOneAtATime(async () => {
    const { firstName, lastName, email } = user
    try {
      // `resyncAnimals` unwraps the mutation, so a failed request rejects here and the success
      // alert is skipped. The hook's own `error` still keeps the failure for the render.
      await resyncAnimals(Number(Config.PARTNER_ID), { firstName, lastName, email })
    } catch {
      return // told below
    }
    // A dialog above all screens: the list that comes now may take the place of this button.
    showAlert({
      title: t('resync_success_message'),
      message: t('resync_updated_message'),
      closeDelayMs: NOTICE_MS,
    })
  })

  return (
    <>
      <Button type="tertiary" testID="resync-button" text={t('resync_button')} onPress={resync} />
      {isRetrieving && (
        <Dialog accessibilityLabel={t('resync_load_title')} containerStyle={tw`w-4/5 self-center`}>
          <View style={tw`items-center gap-4 pb-3`}>
            <LoadingSpinner size={40} />
            <Typography type="primary" text={t('resync_load_title')} textAlign="center" />
          </View>
        </Dialog>
      )}
      {!!error && !wasTold(error) && <PartnerLookup type="resync" valid={false} reset={reset} />}
    </>
  )
}
