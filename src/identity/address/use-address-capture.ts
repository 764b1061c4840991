import { useNavigation, useRoute, type RouteProp } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import { CA_COUNTRY_ID, Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { useGlobalDialog } from '~/packages/navigation'
import { useGetCountryRegionsListQuery, useUser, type User } from '~/packages/service-access'
import { goOnTo } from '../next-screen'
import { wasTold } from '../onboarding/was-told'
import { findRegionByName } from './find-region'
import { CA_POSTAL_CODE_REGEX } from './postal-code'
import { useUpdateAddress } from './use-update-address'

export interface AddressForm {
  suite: string
  city: string
  province: string
  postalCode: string
}

type ScreenRoute = RouteProp<{ Screen: { editMode?: boolean } | undefined }>

const countryId = Number(Config.COUNTRY_ID) || CA_COUNTRY_ID

const filledByPlace = ['province', 'city', 'postalCode'] as const

/** The owner's home address. In the account area it begins with the one that the service has. */
export const useAddressCapture = (user: Partial<User>) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { showConfirm } = useGlobalDialog()
  const { editMode = false } = useRoute<ScreenRoute>().params ?? {}
  const known = editMode ? user : {}
  const { updateUser } = useUser()
  const regions = useGetCountryRegionsListQuery({ countryId })
  const [request, setRequest] = useState<'sent' | 'failed'>()
  const lookup = useUpdateAddress({ address: known.address })
  const { placeDetails, address } = lookup
  const { control, handleSubmit, setError, setValue, getValues } = useForm<AddressForm>({
    mode: 'onTouched',
    defaultValues: {
      suite: known.addressLineTwo ?? '',
      city: known.city ?? '',
      province: '',
      postalCode: known.postalCode ?? '',
    },
  })

  const fillFromPlace = useEffectEvent(() => {
    if (!placeDetails) return
    for (const field of filledByPlace) setValue(field, placeDetails[field] ?? '', { shouldValidate: true })
  })
  useEffect(() => fillFromPlace(), [placeDetails])

  const knownProvince = regions.data?.find(({ id }) => id === known.usStateId)?.name
  useEffect(() => {
    if (knownProvince && !getValues('province')) setValue('province', knownProvince)
  }, [knownProvince, getValues, setValue])

  const save = async ({ suite, city, province, postalCode }: AddressForm) => {
    setRequest('sent')
    const { data: provinces = [] } = regions.data ? regions : await regions.refetch()
    const region = findRegionByName(provinces, province)
    if (!region) {
      setRequest('failed')
      return setError('province', { message: t('features.identity.select_your_province') })
    }

    try {
      await updateUser({ usStateId: region.id, address, city, postalCode, addressLineTwo: suite })
    } catch (error) {
      setRequest('failed')
      if (!wasTold(error))
        showConfirm({
          title: t('global.error.server_unreachable_title'),
          message: t('global.error.server_unreachable_caption'),
          buttonText: t('global.ok'),
        })
      return
    }
    setRequest(undefined)
    if (editMode) navigation.goBack()
    else goOnTo('PrePermissionsScreen', { onboarding: true })
  }

  const [city, province, postalCode] = useWatch({ control, name: ['city', 'province', 'postalCode'] })
  return {
    ...lookup,
    control,
    province,
    regions,
    editMode,
    isSaving: request === 'sent',
    hasFailed: request === 'failed',
    canContinue: !!address && !!city && !!province && CA_POSTAL_CODE_REGEX.test(postalCode),
    submit: handleSubmit(save),
  }
}
