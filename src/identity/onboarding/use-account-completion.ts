import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect, useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { completeProfileEvent, handleEventTracker } from '~/packages/analytics'
import { navigate, startFrom, useIsOpen, type ScreenRoute } from '~/packages/navigation'
import { useUser, wasTold } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { validateNamesOnContinue, type Names } from './validate-names'

export interface AccountCompletionParams {
  /** Opened from the account area, to change the names. */
  editMode?: boolean
  /** The invitation to share a pet that waits for the names. */
  inviteDetails?: { inviteCode: string; countryCode: string }
}

const ERROR_MS = 1500

const goToNextScreen = () => {
  const { onboardingFlow } = featureConfigurations
  if (onboardingFlow === 'flow_1') navigate('PrePermissionsScreen', { onboarding: true })
  else if (onboardingFlow === 'flow_2') navigate('AddPhoneNumberScreen')
  else startFrom('TabNavigator')
}

/** Asks for the owner's names, which the service has in part or not at all. */
export const useAccountCompletion = ({ firstName = '', lastName = '' }: Partial<Names>) => {
  const navigation = useNavigation()
  const isOpen = useIsOpen()
  const { editMode = false, inviteDetails } = useRoute<ScreenRoute<'AccountCompletionScreen'>>().params ?? {}
  const { updateUser } = useUser()
  const [request, setRequest] = useState<'sent' | 'failed'>()
  const [updateError, setUpdateError] = useState<unknown>()
  const { control, handleSubmit, setError } = useForm<Names>({
    defaultValues: { firstName, lastName },
  })

  useEffect(() => {
    if (!updateError) return
    const timer = setTimeout(() => {
      setUpdateError(undefined)
      // Nobody is kept from a vet by a name that the service refuses. The next start asks again.
      if (!editMode) startFrom('TabNavigator')
    }, ERROR_MS)
    return () => clearTimeout(timer)
  }, [updateError, editMode])

  const leave = () => {
    if (editMode) navigation.goBack()
    else if (inviteDetails) navigate('InvitationReceivedScreen', inviteDetails)
    else goToNextScreen()
  }

  const save = async (names: Names) => {
    if (!validateNamesOnContinue({ ...names, setError })) return
    handleEventTracker('save_personal_info_click')
    completeProfileEvent()
    setRequest('sent')
    try {
      await updateUser({ ...names, displayName: `${names.firstName} ${names.lastName}` })
    } catch (error) {
      setRequest('failed')
      if (!wasTold(error)) setUpdateError(error)
      return
    }
    setRequest(undefined)
    if (isOpen()) leave() // the owner may have gone back meanwhile
  }

  return {
    control,
    editMode,
    updateError,
    isSaving: request === 'sent',
    hasFailed: request === 'failed',
    canContinue: useWatch({ control, name: ['firstName', 'lastName'] }).every(name => name !== ''),
    submit: handleSubmit(save),
  }
}
