import { useTranslation } from '~/packages/localisation'
import { Dialog } from '~/packages/ui-kit'
import { TypographyWithLinks } from '~/packages/ui-kit/atoms'
import { View } from 'react-native'
import { useLinkAfterDialog } from './use-link-after-dialog'

interface Props {
  isVisible: boolean
  closeDialog: () => void
}

/** Where only support can change an address, it says how to reach them. */
export const UpdateEmailInfoDialog = ({ isVisible, closeDialog }: Props) => {
  const { t } = useTranslation()
  const { t: tErrors } = useTranslation({ keyPrefix: 'features.identity.edit_email_screen.errors' })
  const openLink = useLinkAfterDialog(closeDialog)

  return (
    <Dialog
      testID="UpdateEmailInfoDialog"
      visible={isVisible}
      title={tErrors('contact_support_title')}
      actionDirection="vertical"
      primaryAction={{
        text: tErrors('contact_support_cta'),
        testID: 'UpdateEmailInfoDialogPrimaryAction',
        onPress: () => openLink(`mailto:${t('features.identity.customer_support_email')}`),
      }}
      secondaryAction={{
        text: t('global.cancel'),
        testID: 'UpdateEmailInfoDialogSecondaryAction',
        onPress: closeDialog,
      }}
      onEscape={closeDialog}
    >
      <View testID="UpdateEmailInfoDialogText">
        <TypographyWithLinks
          text={tErrors('contact_support')}
          textStyle="text-body text-black-1"
          linkStyle="text-accent"
          onLinkPress={openLink}
        />
      </View>
    </Dialog>
  )
}
