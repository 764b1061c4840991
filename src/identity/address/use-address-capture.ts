/*
 * Holds the state of the address form and saves it. Fields and lookup come from
 * `useAddressFields`; on submit, `save` tracks the request and `send` turns the province's name
 * into an id and updates the user. Afterwards the owner goes back in edit mode, or on to the
 * permissions in onboarding.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useWatch } from 'react-hook-form'
import { CA_COUNTRY_ID, Config } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { navigate, useGlobalDialog, useIsOpen, type ScreenRoute } from '~/packages/navigation'
import { useGetCountryRegionsListQuery, useUser, type User } from '~/packages/service-access'
import { findRegionByName } from './find-region'
import { CA_POSTAL_CODE_REGEX } from './postal-code'
import { useAddressFields, type AddressForm } from './use-address-fields'

/**
 * A missing or unreadable number gives NaN, which falls back to Canada, as 0 does.
 */
const countryId = Number(Config.COUNTRY_ID) || CA_COUNTRY_ID

/** Asks for the owner's home address. In the account area it begins with the one that the service has. */
export const useAddressCapture = (user: Partial<User>) => {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const isOpen = useIsOpen()
  const { showRequestFailure } = useGlobalDialog()
  const { editMode = false } = useRoute<ScreenRoute<'AddressCaptureScreen'>>().params ?? {}
  const { updateUser } = useUser()
  const regions = useGetCountryRegionsListQuery({ countryId })
  // Outside edit mode the form starts empty, even if the user already has an address.
  const { form, lookup } = useAddressFields(editMode ? user : {}, regions.data)
  const [request, setRequest] = useState<'sent' | 'failed'>()

  const send = async ({ suite, city, province, postalCode }: AddressForm) => {
    // The list may have failed to load earlier, so it is asked for once more here. Without it
    // there is no id to send, and saving counts as failed.
    const { data: provinces } = regions.data ? regions : await regions.refetch()
    if (!provinces) return false
    const region = findRegionByName(provinces, province)
    // The name may come from a chosen suggestion instead of the list, and so may match no region.
    // The owner is then asked to select one, and nothing is sent.
    if (!region) {
      form.setError('province', { message: t('features.identity.select_your_province') })
      return false
    }
    try {
      await updateUser({
        usStateId: region.id,
        address: lookup.address,
        city,
        postalCode,
        addressLineTwo: suite,
      })
      return true
    } catch (error) {
      showRequestFailure(error)
      return false
    }
  }

  const save = async (typed: AddressForm) => {
    setRequest('sent')
    const wasSaved = await send(typed)
    setRequest(wasSaved ? undefined : 'failed')
    // Going back now would close whatever screen the owner has moved on to. The address is saved
    // all the same.
    if (!wasSaved || !isOpen()) return // the owner may have gone back meanwhile
    if (editMode) navigation.goBack()
    else navigate('PrePermissionsScreen', { onboarding: true })
  }

  const { control } = form
  // Watching these fields renders the hook again at each change, which keeps `canContinue`
  // current.
  const [city, province, postalCode] = useWatch({ control, name: ['city', 'province', 'postalCode'] })
  // The suite is optional and so plays no part in `canContinue`. The street is read from the
  // lookup, as it is not a field of the form.
  return {
    control,
    lookup,
    province,
    regions,
    editMode,
    isSaving: request === 'sent',
    hasFailed: request === 'failed',
    canContinue: !!lookup.address && !!city && !!province && CA_POSTAL_CODE_REGEX.test(postalCode),
    submit: form.handleSubmit(save),
  }
}
