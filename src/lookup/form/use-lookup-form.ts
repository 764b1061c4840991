import { useNavigation, useRoute } from '@react-navigation/native'
import { useEffect } from 'react'
import { useForm } from 'react-hook-form'
import type { ScreenRoute } from '~/packages/navigation'
import { useUser } from '~/packages/service-access'
import { leaveLookup } from '../leave-lookup'
import { useAddInsuranceMutation, useGetValidationDataQuery } from '../lookup-api'
import type { IdentityField, InsurancePartner } from '../lookup-records'
import { startingValues, type LookupFormValues } from './form-values'
import { readKnownHolder } from './known-holder'
import { submitForm } from './submit-form'

const fieldsOf = ({ hasActiveIntegration, validationAttributes = {} }: InsurancePartner) =>
  hasActiveIntegration
    ? (Object.keys(validationAttributes) as IdentityField[]).filter(field => validationAttributes[field] === true)
    : []

export const useLookupForm = (selectedPartner: InsurancePartner) => {
  const { params } = useRoute<ScreenRoute<'LookupForm'>>()
  const { animalId, partnerId, isPolicyHolder } = params
  const navigation = useNavigation()
  const { user } = useUser()
  const { data: knownHolder, isLoading } = useGetValidationDataQuery({ partnerId })
  const [addInsurance, { error, isLoading: isAdding }] = useAddInsuranceMutation()
  const { control, handleSubmit, setValue } = useForm<LookupFormValues>({
    defaultValues: startingValues(user, isPolicyHolder),
  })

  useEffect(() => {
    for (const [name, value] of Object.entries(readKnownHolder(knownHolder ?? {})))
      setValue(name as keyof LookupFormValues, value)
  }, [knownHolder, setValue])

  const requiredFields = fieldsOf(selectedPartner)

  return {
    control,
    requiredFields,
    isLoading: isLoading || isAdding,
    isAdding,
    error,
    submit: handleSubmit(values =>
      submitForm({ values, requiredFields, selectedPartner, user, navigation, params, addInsurance }),
    ),
    skip: () => leaveLookup({ name: 'AnimalCreatedScreen', params: { animalId } }),
  }
}
