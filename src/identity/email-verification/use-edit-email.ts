import { useForm, useWatch } from 'react-hook-form'
import { useDispatch } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { startFrom, useGlobalDialog, useIsOpen } from '~/packages/navigation'
import { isRefused } from '~/packages/service-access'
import { useStartVerificationMutation } from '../phone-verification/verification-api'
import { shouldShow, startedVerification } from './email-verification-slice'
import { isEmailAddress } from './is-email-address'

const fieldName = 'email'

/** Has a message sent to the address that the owner types. Its link makes the address theirs. */
export const useEditEmail = () => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const isOpen = useIsOpen()
  const { showConfirm, showRequestFailure } = useGlobalDialog()
  const [startVerification, { isLoading }] = useStartVerificationMutation()
  const { control, handleSubmit, setError } = useForm({ defaultValues: { [fieldName]: '' } })

  const tellOfMessage = (emailAddress: string) => {
    startFrom('TabNavigator', { screen: 'Account' })
    showConfirm({
      title: t('features.identity.dialogs.verify_email.title'),
      message: t('features.identity.dialogs.verify_email.info', { emailAddress }),
      buttonText: t('global.close'),
      dispatchAction: shouldShow(true),
    })
  }

  const start = async ({ email }: { email: string }) => {
    if (isLoading) return
    const refuse = () => setError(fieldName, { message: t('features.identity.edit_email_screen.errors.email_invalid') })
    if (!isEmailAddress(email)) return refuse()

    const { data, error } = await startVerification({ email, verificationType: 'email' })
    if (data) {
      dispatch(startedVerification({ verificationRef: data.verificationRef }))
      if (isOpen()) tellOfMessage(email)
      return
    }
    // The service's own words may be in another language, and would tell who has an account.
    if (isRefused(error)) refuse()
    else showRequestFailure(error)
  }

  return {
    onSubmit: handleSubmit(start),
    inputControl: control,
    isLoading,
    emailField: useWatch({ control, name: fieldName }),
    fieldName,
  } as const
}
