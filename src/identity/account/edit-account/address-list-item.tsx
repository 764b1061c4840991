import { useNavigation } from '@react-navigation/native'
import { useTranslation } from '~/packages/localisation'
import { useGetAnimalListQuery, useUser } from '~/packages/service-access'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { useLinkAfterDialog } from './use-link-after-dialog'

/** The address decides which vets may help, so it stays as it is while one of them is booked. */
export const AddressListItem = () => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { address } = useUser().user
  const { data: animals = [] } = useGetAnimalListQuery(undefined, { refetchOnMountOrArgChange: true })
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const openLink = useLinkAfterDialog(closeDialog)
  const isBooked = animals.some(({ upcomingAppointments }) => upcomingAppointments.length > 0)

  const onClickAddressListItem = () => {
    if (isBooked) openDialog()
    else navigation.navigate('AddressCaptureScreen', { editMode: true })
  }

  return (
    <>
      <ListItemAction
        testID="AddressListItem"
        primaryLabel={t('features.identity.address')}
        value={address}
        valueStyle="text-black-1"
        onPress={onClickAddressListItem}
      />
      <Dialog
        testID="UpdateAddressInfoDialog"
        visible={dialogVisible}
        title={t('features.identity.cancel_appointment_on_address_edit')}
        actionDirection="vertical"
        primaryAction={{ text: t('global.ok'), onPress: closeDialog }}
        secondaryAction={{
          type: 'tertiary',
          text: t('features.identity.edit_email_screen.errors.contact_support_cta'),
          testID: 'UpdateAddressInfoDialogSecondaryAction',
          onPress: () => openLink(`mailto:${t('features.identity.customer_support_email')}`),
        }}
        onEscape={closeDialog}
      >
        <Typography
          testID="UpdateAddressInfoDialogMessage"
          type="body"
          text={t('features.identity.cancel_appointment_on_address_edit_caption')}
        />
      </Dialog>
    </>
  )
}
