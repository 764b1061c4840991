/*
 * Shows the soft update notice while the store holds such a request and no answered call is
 * running. The button for later and the window's back action share one handler, which empties the
 * request in the store and so hides the window.
 */
import { useDispatch } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { resetToHome } from '~/packages/navigation'
import { isSignedIn } from '~/packages/service-access'
import { setAppSoftLocked } from './force-update-slice'
import { NoticeWindow } from './notice-window'
import { UpdateInfo } from './update-info'
import { useSoftRequest } from './use-update-request'

/** Offers the newer version above whatever is on the screen. */
export const SuperviseAppVersionSoft = () => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const request = useSoftRequest()

  const later = async () => {
    // `request` is still the one of this render, so its action can be read below although the
    // store is already emptied.
    dispatch(setAppSoftLocked(undefined))
    // The tabs are no place for a visitor.
    if (request?.action === 'reset-to-home' && (await isSignedIn())) resetToHome()
  }

  return (
    <NoticeWindow title={t('global.force_update.title')} isVisible={!!request} onBack={later}>
      <UpdateInfo request={request} testId="SuperviseAppVersionSoft" onLater={later} />
    </NoticeWindow>
  )
}
