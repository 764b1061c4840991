/*
 * Couples a text field for a street address to a list of suggestions and hands both back as
 * elements, so that the caller decides where they stand. Typing starts a search through usePlaces,
 * and what it finds is shown only while hasFocus is true. A choice fills the form, informs the
 * caller and requests the details, which reach the caller as placeDetails.
 */
import { useRef, useState } from 'react'
import { useForm, useWatch } from 'react-hook-form'
import type { BlurEvent, TextInput } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { LookupResultsList } from '~/packages/ui-kit'
import { LookupField } from '~/packages/ui-kit/molecules'
import { usePlaces } from './use-places'

/** In the browser a press on a suggestion, or the Tab key, first moves the focus there. A phone names no next target. */
const staysWithin = (event: BlurEvent) => {
  const { currentTarget, relatedTarget } = event as unknown as { currentTarget: Node; relatedTarget?: Node }
  // A node also contains itself, so the focus may move to the surrounding view without closing the
  // list. With no next target the result is false, and the blur counts as leaving.
  return !!relatedTarget && currentTarget.contains(relatedTarget)
}

interface Options {
  address?: string
  /** A suggestion was chosen, whose details will follow. */
  onChoose: () => void
}

/** The street address, with suggestions while it is typed. */
export const useUpdateAddress = ({ address: knownAddress = '', onChoose }: Options) => {
  const { t } = useTranslation()
  const { control, setValue } = useForm({ defaultValues: { address: knownAddress } })
  const { suggestions, placeDetails, fetchAutocompleteSuggestions, fetchPlaceDetails } = usePlaces()
  const [hasFocus, setHasFocus] = useState(false)
  const input = useRef<TextInput>(null)
  const address = useWatch({ control, name: 'address' })

  const choose = ({ key, text }: { key: string; text: string }) => {
    setValue('address', text)
    onChoose()
    fetchPlaceDetails(key)
    input.current?.blur()
    // Needed besides the blur: in the browser the press may already have moved the focus to the
    // suggestion, a move that leaveLookup ignores, and the list would stay open.
    setHasFocus(false)
  }
  // The form value is set from code here, not typed, so the search has to be told of the empty
  // text separately.
  const empty = () => {
    setValue('address', '')
    fetchAutocompleteSuggestions('')
  }

  return {
    address,
    placeDetails,
    /** For the view around both components. */
    leaveLookup: (event: BlurEvent) => !staysWithin(event) && setHasFocus(false),
    searchFieldComponent: (
      <LookupField
        control={control}
        name="address"
        inputRef={input}
        testID="UseUpdateAddressLookupFieldComponent"
        accessibilityLabel={t('features.identity.street_address')}
        placeholder={t('features.identity.start_typing_address')}
        textContentType="streetAddressLine1"
        disableLeftIcon
        rightIconSize={20}
        enableCancel={hasFocus && address !== ''}
        onCancelPress={empty}
        onFocus={() => setHasFocus(true)}
        onChangeText={fetchAutocompleteSuggestions}
      />
    ),
    searchResultsComponent: hasFocus && suggestions.length > 0 && (
      <LookupResultsList
        testID="UseUpdateAddressLookupResultsComponent"
        lookupResults={suggestions.map(({ placeId, fullText }) => ({ key: placeId, text: fullText }))}
        onResultPress={choose}
        useSeparator
      />
    ),
  }
}
