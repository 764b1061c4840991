import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper, StepIntro } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { TextField } from '~/packages/ui-kit/molecules'
import { LogOutButton } from './log-out-button'
import { PartnerLookup } from './partner-lookup'
import { usePartnerLookup } from './use-partner-lookup'
import { useSyncForm } from './use-sync-form'

/** Where an insurer sends the pets of its owners: asks for what it knows them by. */
export const PartnerLookupForm = () => {
  const { t } = useTranslation({ keyPrefix: 'features.partner_lookup' })
  const navigation = useNavigation()
  const { titles, KEYBOARD_TYPE, validateEmail } = usePartnerLookup()
  const { control, fields, isAsking, isValid, canContinue, retrieve, askForEmail } = useSyncForm()

  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <LogOutButton /> }), [navigation])

  if (isAsking)
    return (
      <View testID="PartnerLookupLoader" style={tw`flex-1 justify-center gap-6 bg-main px-6`}>
        <StepIntro title={t('loading')} />
        <LoadingSpinner size={56} alignment="center" />
      </View>
    )
  return (
    <SafeAreaView testID="PartnerLookupForm" edges={['bottom', 'left', 'right']} style={tw`flex-1 bg-main`}>
      <BottomActionsWrapper
        buttonProps={{
          testID: 'NextButton',
          text: t('button'),
          icon: { key: 'ArrowRightIcon', position: 'right' },
          disabled: !canContinue,
          onPress: retrieve,
        }}
      >
        <ScrollView contentContainerStyle={tw`px-6 pt-2`} keyboardShouldPersistTaps="handled">
          <StepIntro title={t('add_policy.title')} text={t('add_policy.subtitle')} />
          <View style={tw`mt-6 gap-4`}>
            {fields.map(field => (
              <TextField
                key={field}
                control={control}
                name={field}
                testID={`${field}Input`}
                title={t(titles[field])}
                isRequired
                matchPattern={field === 'email' ? validateEmail : undefined}
                keyboardType={KEYBOARD_TYPE[field]}
                autoCapitalize="none"
                autoCorrect={false}
                autoComplete={field === 'email' ? 'email' : 'postal-code'}
                returnKeyType="done"
                onSubmitEditing={retrieve}
              />
            ))}
          </View>
        </ScrollView>
      </BottomActionsWrapper>
      <PartnerLookup valid={isValid} reset={askForEmail} />
    </SafeAreaView>
  )
}
