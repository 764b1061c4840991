/*
 * Once the appointment is cancelled, marks the cached cases as outdated, removes the screen's own
 * route and, if the owner was looking at it, explains why.
 */
import { useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { removeRoute, useGlobalDialog, useIsHere } from '~/packages/navigation'
import { casesApi } from './cases-api'

/** Who looks at what was cancelled elsewhere is told so, and led back to what there is. */
export const useLeaveCancelled = (isCancelled: boolean) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const { key } = useRoute()
  const dispatch = useDispatch()
  const isHere = useIsHere()
  const { showAlert } = useGlobalDialog()

  const leave = useEffectEvent(() => {
    // Asked before the route is removed, since the removal changes which screen is in front.
    const isLedBack = isHere()
    dispatch(casesApi.util.invalidateTags(['Cases']))
    removeRoute(key)
    if (!isLedBack) return
    showAlert({
      title: t('appt_cancelation_success_dialog_title'),
      message: t('appt_cancelation_success_dialog_message'),
    })
  })
  // Runs when the flag turns true, or at once if the screen opens with it; other renders don't
  // repeat it.
  useEffect(() => {
    if (isCancelled) leave()
  }, [isCancelled])
}
