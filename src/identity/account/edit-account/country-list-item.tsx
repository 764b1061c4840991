import { useTranslation } from '~/packages/localisation'
import { useCountry } from '~/packages/service-access'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { useLogout } from '../../signed-in/use-logout'
import { ChoiceRow } from './choice-row'

/** The market. Each has accounts of its own, so another one is chosen before signing in. */
export const CountryListItem = () => {
  const { t } = useTranslation()
  const { selectedCountry } = useCountry()
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const logout = useLogout()

  const signOut = () => {
    closeDialog()
    void logout()
  }

  return (
    <>
      <ChoiceRow
        testID="CountryListItem"
        iconTestID="CountryListItemIcon"
        primaryLabel={t('features.identity.country')}
        value={selectedCountry?.name ?? ''}
        onPress={openDialog}
      />
      <Dialog
        testID="CountryListItemDialog"
        visible={dialogVisible}
        title={t('features.identity.change_country_dialog_title')}
        message={t('features.identity.change_country_dialog_message')}
        primaryAction={{ text: t('global.continue'), testID: 'CountryListItemContinueButton', onPress: signOut }}
        secondaryAction={{ text: t('global.cancel'), testID: 'CountryListItemCancelButton', onPress: closeDialog }}
        onEscape={closeDialog}
      />
    </>
  )
}
