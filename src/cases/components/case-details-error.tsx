/*
 * Shows a centred message in place of a case, with a button that leads back. It takes no props, so
 * it knows neither the case nor the error and offers no retry.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { goBack } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

/** Fills a screen of a case that could not be loaded. */
export const CaseDetailsError = () => {
  // With the prefix, 'go_back' is looked up as features.cases.go_back.
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  return (
    <View testID="ErrorMessage" style={tw`flex-1 items-center justify-center px-6 pb-14`}>
      <Typography type="h2" text={t('error_oops')} textAlign="center" />
      <Typography text={t('cant_load')} textAlign="center" extraStyle="mt-2 text-body text-black-1" />
      <Button type="tertiary" text={t('go_back')} onPress={() => goBack()} extraContainerStyle="mt-4" />
    </View>
  )
}
