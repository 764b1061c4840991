import { useState } from 'react'
import { useForm } from 'react-hook-form'
import { Config } from '~/packages/constants'
import { startFrom, useLater } from '~/packages/navigation'
import { useUser, wasTold } from '~/packages/service-access'
import { usePartnerLookup } from './use-partner-lookup'

/** So long the owner reads that the pets are fetched, however quick the answer was. */
const READING_MS = 2000

export const useSyncForm = () => {
  const { user } = useUser()
  const { lookupPartner, requiredFields } = usePartnerLookup()
  const later = useLater()
  const [fields, setFields] = useState(requiredFields)
  const [isAsking, setIsAsking] = useState(false)
  const [isValid, setIsValid] = useState(true)
  const { control, formState, handleSubmit, getValues, setValue } = useForm({
    mode: 'onChange',
    defaultValues: { email: '', postalCode: '', mobilePhone: '' },
  })

  const retrieve = handleSubmit(async ({ email, postalCode, mobilePhone }) => {
    setIsAsking(true)
    setIsValid(true)
    try {
      await lookupPartner(Number(Config.PARTNER_ID), {
        email: email || user.email,
        postalCode: postalCode.trim(),
        mobilePhone: mobilePhone || user.phone,
      })
    } catch (error) {
      if (wasTold(error)) return setIsAsking(false) // it was not the insurer that found nothing
      return later(READING_MS, () => {
        setIsValid(false)
        setIsAsking(false)
      })
    }
    later(READING_MS, () => startFrom('TabNavigator'))
  })

  return {
    control,
    fields,
    isAsking,
    isValid,
    canContinue: formState.isValid,
    retrieve,
    /** The insurer may know the owner by another address than we do. */
    askForEmail: () => {
      setFields([...new Set([...requiredFields, 'email' as const])])
      setValue('email', getValues('email') || (user.email ?? ''), { shouldValidate: true })
    },
  }
}
