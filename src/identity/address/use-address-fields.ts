/*
 * Sets up the address form and fills it from two sources that arrive late: the list of provinces,
 * which gives the known province its name, and the details of a chosen suggestion. Neither may
 * overwrite what the owner has entered in the meantime.
 */
import { useEffect, useEffectEvent, useRef } from 'react'
import { useForm } from 'react-hook-form'
import type { CountryRegion } from '~/packages/constants'
import type { User } from '~/packages/service-access'
import { useUpdateAddress } from './use-update-address'

export interface AddressForm {
  suite: string
  city: string
  province: string
  postalCode: string
}

/**
 * The suite is missing on purpose of the filling: a suggestion leaves it untouched.
 */
const filledByPlace = ['province', 'city', 'postalCode'] as const

/** The fields of an address. The one that the service knows comes first; a suggestion that is chosen fills them. */
export const useAddressFields = (known: Partial<User>, provinces?: CountryRegion[]) => {
  const form = useForm<AddressForm>({
    mode: 'onTouched',
    defaultValues: {
      suite: known.addressLineTwo ?? '',
      city: known.city ?? '',
      province: '',
      postalCode: known.postalCode ?? '',
    },
  })
  const { getValues, setValue } = form
  // The values at the moment of choosing. The details come later, and only by comparison can it be
  // told which fields were changed in between.
  const valuesAtChoice = useRef<Partial<AddressForm>>({})
  const lookup = useUpdateAddress({ address: known.address, onChoose: () => (valuesAtChoice.current = getValues()) })
  const { placeDetails } = lookup

  // An effect event reads the latest values without making them reasons to run again; only new
  // details do that.
  const fillFromPlace = useEffectEvent(() => {
    if (!placeDetails) return
    // What the owner has typed since then stays.
    const fields = filledByPlace.filter(field => getValues(field) === valuesAtChoice.current[field])
    // If the city was empty at the choice and "Guelph" is typed before the details arrive, it
    // stays, while province and postal code are filled. A part that the place lacks empties its
    // field, and validation then shows the gap.
    for (const field of fields) setValue(field, placeDetails[field] ?? '', { shouldValidate: true })
  })
  useEffect(() => fillFromPlace(), [placeDetails])

  // The user holds only the province's id, so its name has to wait for the list. A province
  // already in the form is kept.
  const knownProvince = provinces?.find(({ id }) => id === known.usStateId)?.name
  useEffect(() => {
    if (knownProvince && !getValues('province')) setValue('province', knownProvince)
  }, [knownProvince, getValues, setValue])

  return { form, lookup }
}
