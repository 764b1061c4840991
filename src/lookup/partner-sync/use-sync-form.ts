import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { Config } from '~/packages/constants'
import { startFrom, usePause } from '~/packages/navigation'
import { useUser, wasTold } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import type { LookupData } from '../lookup-records'
import { usePartnerLookup } from './use-partner-lookup'

/** So long the owner reads that the pets are fetched, however quick the answer was. */
const READING_MS = 2000

export const useSyncForm = () => {
  const { user } = useUser()
  const { lookupPartner, requiredFields } = usePartnerLookup()
  const pause = usePause()
  const [fields, setFields] = useState(requiredFields)
  const [isValid, setIsValid] = useState(true)
  const { control, formState, handleSubmit, getValues, setValue } = useForm({
    mode: 'onChange',
    defaultValues: { email: '', postalCode: '', mobilePhone: '' },
  })

  const [ask, isAsking] = useOneAtATime(async ({ email, postalCode, mobilePhone }: LookupData) => {
    setIsValid(true)
    try {
      await lookupPartner(Number(Config.PARTNER_ID), {
        email: email?.trim() || user.email,
        postalCode: postalCode?.trim(),
        mobilePhone: mobilePhone || user.phone,
      })
    } catch (error) {
      if (wasTold(error)) return // it was not the insurer that found nothing
      await pause(READING_MS)
      return setIsValid(false)
    }
    await pause(READING_MS)
    startFrom('TabNavigator')
  })

  return {
    control,
    fields,
    isAsking,
    isValid,
    canContinue: formState.isValid,
    retrieve: handleSubmit(ask),
    /** The insurer may know the owner by another address than we do. */
    askForEmail: () => {
      setFields([...new Set([...requiredFields, 'email' as const])])
      setValue('email', getValues('email') || (user.email ?? ''), { shouldValidate: true })
    },
  }
}
