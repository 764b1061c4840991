/*
 * Asks the edition's insurer as soon as the screen mounts and shows a spinner until the answer and
 * a pause after it are over. The result goes as `valid` to `PartnerLookup`, which either reports
 * success, upon which the app starts from the tabs, or opens its dialog.
 */
import { useEffect, useEffectEvent, useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { startFrom, useLater } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { COLUMN, StepIntro } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useLookup } from '../lookup-run/use-lookup'
import { PartnerLookup } from './partner-lookup'

const PAUSE_MS = 5000
const READING_MS = 2000

/** Looks for the policies of the owner who is signed in, with the insurer whose edition this is. */
export const LookupScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup' })
  // The dialog's effect runs when `valid` changes. `reset` puts it back to null on closing, and
  // without that a second `false` would open nothing.
  const { checkInsurance, reset, valid, loading } = useLookup()
  const later = useLater()
  const [isPausing, setIsPausing] = useState(true)

  const retrieve = async () => {
    await checkInsurance({})
    // The pause begins after the answer, not with the request. On success `READING_MS` is over
    // sooner, after 2000 of the 5000 ms, so the screen is left before the button appears.
    later(PAUSE_MS, () => setIsPausing(false))
  }
  // As an effect event it can call the current `retrieve` without being a dependency, so the
  // effect below asks once on mounting and not after every render.
  const begin = useEffectEvent(() => void retrieve())
  useEffect(() => begin(), [])

  const retry = () => {
    setIsPausing(true)
    void retrieve()
  }

  return (
    <View testID="LookupScreen" style={tw`flex-1 justify-center bg-main`}>
      <View style={tw`${COLUMN} gap-6 px-6`}>
        <StepIntro titleTestID="retrieve-header" title={t('retrieve_animals')} />
        {loading || isPausing ? (
          <LoadingSpinner size={56} alignment="center" />
        ) : (
          <Button text={t('retrieve_animals_button')} onPress={retry} />
        )}
      </View>
      <PartnerLookup
        valid={valid}
        reset={reset}
        showLogout
        onSuccess={() => later(READING_MS, () => startFrom('TabNavigator'))}
      />
    </View>
  )
}
