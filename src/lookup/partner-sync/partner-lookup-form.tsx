/*
 * Renders the form whose fields, values and requests are held by `useSyncForm`: the button or the
 * keyboard's done key calls `retrieve`, a loader takes the form's place during the request, and
 * `PartnerLookup` tells of a search that found nothing.
 */
import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { StepIntro, StepPage } from '~/packages/ui-kit'
import { LoadingSpinner } from '~/packages/ui-kit/atoms'
import { TextField } from '~/packages/ui-kit/molecules'
import { isEmail, isText } from '../is-answer'
import { LogOutButton } from './log-out-button'
import { PartnerLookup } from './partner-lookup'
import { usePartnerLookup } from './use-partner-lookup'
import { useSyncForm } from './use-sync-form'

/** Where an insurer sends the pets of its owners: asks for what it knows them by. */
export const PartnerLookupForm = () => {
  const { t } = useTranslation({ keyPrefix: 'features.partner_lookup' })
  const navigation = useNavigation()
  const { titles, KEYBOARD_TYPE } = usePartnerLookup()
  // `askForEmail` is handed to the dialog as `reset`, so every button there runs it, and the
  // e-mail field can join `fields` when the dialog closes. The dialog gets no `onSuccess`: moving
  // on after a success is not done in this component.
  const { control, fields, isAsking, isValid, canContinue, retrieve, askForEmail } = useSyncForm()

  // A layout effect, so that the button is set before the screen is painted.
  useLayoutEffect(() => navigation.setOptions({ headerRight: () => <LogOutButton /> }), [navigation])

  // This return unmounts the fields and the dialog. Typed values outlast it because they belong to
  // `control`. The dialog mounts anew afterwards and its effect runs on mounting, so a `false` in
  // `isValid` opens it again even if the value before was `false` too. For the same reason
  // `isValid` must not be `false` after a failure that says nothing about the policy.
  if (isAsking)
    return (
      <View testID="PartnerLookupLoader" style={tw`flex-1 justify-center gap-6 bg-main px-6`}>
        <StepIntro title={t('loading')} />
        <LoadingSpinner size={56} alignment="center" />
      </View>
    )
  return (
    <>
      <StepPage
        testID="PartnerLookupForm"
        title={t('add_policy.title')}
        text={t('add_policy.subtitle')}
        buttonProps={{
          testID: 'NextButton',
          text: t('button'),
          icon: { key: 'ArrowRightIcon', position: 'right' },
          disabled: !canContinue,
          onPress: retrieve,
        }}
      >
        <View style={tw`gap-4`}>
          {fields.map(field => (
            <TextField
              key={field}
              control={control}
              name={field}
              testID={`${field}Input`}
              title={t(titles[field])}
              isRequired
              matchPattern={field === 'email' ? isEmail : isText}
              keyboardType={KEYBOARD_TYPE[field]}
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete={field === 'email' ? 'email' : 'postal-code'}
              returnKeyType="done"
              onSubmitEditing={retrieve}
            />
          ))}
        </View>
      </StepPage>
      <PartnerLookup valid={isValid} reset={askForEmail} />
    </>
  )
}
