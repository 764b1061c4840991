/*
 * Draws the update notice for both the blocking and the postponable case; the caller chooses by
 * leaving out or passing `onLater`. The platform decides on the icon and on which of the request's
 * two links the main button opens.
 */
import { Platform } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { openOutside } from '~/packages/platform/links'
import { tw } from '~/packages/theme'
import { ActionableInfo } from './actionable-info'
import type { UpdateRequest } from './force-update-slice'

/**
 * Whatever is not Android, the browser included, gets the App Store icon and the `ios` link.
 */
const isAndroid = Platform.OS === 'android'

interface Props {
  /**
   * The soft notice passes undefined while it is hidden; a press then opens nothing.
   */
  request?: UpdateRequest
  testId: string
  /** Without it there is no way round the update. */
  onLater?: () => void
}

/** Asks the owner to fetch the newer version from the store. */
export const UpdateInfo = ({ request, testId, onLater }: Props) => {
  const { t } = useTranslation()
  return (
    <SafeAreaView edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-light`}>
      <ActionableInfo
        testId={testId}
        iconType={isAndroid ? 'GooglePlayIcon' : 'AppStoreIcon'}
        title={t('global.force_update.title')}
        description={t('global.force_update.description')}
        callToAction={t('global.force_update.call_to_action')}
        onPress={() => request && void openOutside(isAndroid ? request.android : request.ios)}
        callToActionSecondary={t('global.force_update.call_to_action_later')}
        onPressSecondary={onLater}
      />
    </SafeAreaView>
  )
}
