/*
 * Shows the QR code of a running identification, the steps to follow, a way to skip, and one of
 * two dialogs when something fails. The hook useAuthenticateBankId starts the order, polls for
 * codes and moves on once the holder has identified; this component only draws what it returns.
 */
import { useNavigation } from '@react-navigation/native'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { COLUMN, Dialog, Instructions } from '~/packages/ui-kit'
import { Button } from '~/packages/ui-kit/molecules'
import { QrCode } from './qr-code'
import { useAuthenticateBankId } from './use-authenticate-bank-id'
import { useBankId } from './use-bank-id'

/**
 * Filled into the translated message of the expired-code dialog, which is therefore rendered as
 * HTML.
 */
const BANK_ID_INSTALLATION = 'https://install.bankid.com'

/** The code that the policy holder scans, below what they must do. */
export const AuthenticateBankId = () => {
  // Keys given to t are relative to this prefix, while Instructions gets the full key of its
  // title.
  const { t } = useTranslation({ keyPrefix: 'features.lookup.authenticate_bankid' })
  const navigation = useNavigation()
  const { stepsData } = useBankId()
  // The code is undefined before the first answer and as soon as an answer is no longer pending,
  // which takes the picture away. A failure holds one value, so the two dialogs never show
  // together.
  const { animalId, code, failure, closeErrorDialogs } = useAuthenticateBankId()
  // Shared by both dialogs: closing either goes back to SetupBankId, from where a new order can
  // begin.
  const close = { text: t('close_message'), onPress: closeErrorDialogs }

  return (
    <SafeAreaView testID="AuthenticateBankId" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <ScrollView contentContainerStyle={tw`${COLUMN} grow px-6 pb-6`}>
        {/* The heading stands where those of the other steps do. */}
        <View style={tw`-mt-2 mb-4`}>
          <Instructions title="features.lookup.authenticate_bankid.title" steps={stepsData} />
        </View>
        {!!code && <QrCode text={code} />}
        <View style={tw`mt-auto pt-6`}>
          <Button
            type="tertiary"
            testID="SkipBankId"
            text={t('skip')}
            onPress={() => navigation.navigate('AnimalCreatedScreen', { animalId })}
          />
        </View>
      </ScrollView>
      <Dialog
        testID="IrrelevantQRCodeDialog"
        visible={failure === 'unexpected'}
        title={t('irrelevant_qr.title')}
        message={t('irrelevant_qr.subtitle')}
        actionDirection="vertical"
        primaryAction={close}
      />
      <Dialog
        testID="FailedQRCodeDialog"
        visible={failure === 'expired'}
        title={t('failed_qr.title')}
        message={t('failed_qr.subtitle', { bankid: BANK_ID_INSTALLATION })}
        messageType="html"
        actionDirection="vertical"
        primaryAction={close}
      />
    </SafeAreaView>
  )
}
