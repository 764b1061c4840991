import { useForm, useWatch } from 'react-hook-form'
import { Platform, View } from 'react-native'
import { useAdjustAdId } from '~/packages/analytics'
import { Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { shareMessage } from '~/packages/platform/share'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { TextField } from '~/packages/ui-kit/molecules'
import type { TestEnvironmentDialogProps } from './test-environment-dialog'
import { useChangeEnvironment } from './use-change-environment'

/** The prompt of every language quotes it. */
const CONFIRMATION_WORD = 'BRAMBLE'

const READABLE = 'text-body text-black-1'

const [version, build] =
  Platform.OS === 'ios'
    ? [Config.APPSTORE_VERSION_NAME, Config.APPSTORE_BUILD_NUMBER]
    : [Config.PLAYSTORE_VERSION_NAME, Config.PLAYSTORE_VERSION_CODE]

/** Tells which build this is, and leads testers to the other environment once they have typed a word. */
export const EnvironmentDialog = ({ visible, closeDialog }: TestEnvironmentDialogProps) => {
  const { t } = useTranslation()
  const { t: tTest } = useTranslation({ keyPrefix: 'features.identity.test' })
  const { adId } = useAdjustAdId()
  const { changeEnvironment, isChanging } = useChangeEnvironment()
  const { control } = useForm({ defaultValues: { confirmTestEnv: '' } })
  const typed = useWatch({ control, name: 'confirmTestEnv' })

  return (
    <Dialog
      visible={visible}
      title={tTest('environment')}
      message={`${tTest('version')}: ${version}\n${tTest('build')}: ${build}`}
      actionDirection="vertical"
      primaryAction={{
        text: tTest('switch_environment'),
        disabled: typed !== CONFIRMATION_WORD,
        isLoading: isChanging,
        onPress: changeEnvironment,
        testID: 'TestEnvironmentDialogPrimaryAction',
      }}
      secondaryAction={{ text: t('global.cancel'), onPress: closeDialog }}
      onEscape={closeDialog}
    >
      <View style={tw`flex-row flex-wrap`}>
        <Typography text="Adjust ID: " extraStyle={READABLE} />
        {!!adId && <Typography text={adId} extraStyle="text-body text-accent" onPress={() => shareMessage(adId)} />}
      </View>
      <Typography text={tTest('prompt')} extraStyle={`${READABLE} mt-6`} />
      <TextField
        control={control}
        name="confirmTestEnv"
        accessibilityLabel={tTest('prompt')}
        autoCapitalize="characters"
        autoCorrect={false}
        testID="TestEnvironmentInput"
      />
    </Dialog>
  )
}
