import { useRoute, type RouteProp } from '@react-navigation/native'
import { useState } from 'react'
import { useDispatch } from 'react-redux'
import type { LanguageCode } from '~/packages/constants'
import { useBottomSheet } from '~/packages/navigation'
import { appointmentsApi, useUserLocale, wasTold } from '~/packages/service-access'
import { useDialog } from '~/packages/ui-kit'
import { useUpdateIdsUserProfileMutation } from '../../api/ids-api'

const TICK_SEEN_MS = 150

/** Has the service say anew what it says in words of its own. */
const askAnew = appointmentsApi.util.invalidateTags(['Services', 'Memberships', 'Cases', 'Appointment', 'HealthTools'])

type SheetRoute = RouteProp<
  Pick<ReactNavigation.SheetParamList, 'LanguageSelectorBottomSheet'>,
  'LanguageSelectorBottomSheet'
>

/** The identity service learns of the language first: it is the one that the next sign-in begins with. */
export const useLanguageChoice = () => {
  const { languages, selectedLanguage } = useRoute<SheetRoute>().params
  const [selected, setSelected] = useState(selectedLanguage)
  const dispatch = useDispatch()
  const { ref } = useBottomSheet()
  const { setUserPreferredLanguage } = useUserLocale()
  const [updateProfile, { isLoading }] = useUpdateIdsUserProfileMutation()
  const { dialogVisible, openDialog } = useDialog()

  const closeSheet = () => ref?.current?.forceClose()

  const onSelectLanguage = async (language: LanguageCode) => {
    const { error } = await updateProfile({ language })
    if (error) {
      if (!wasTold(error)) openDialog()
      return
    }
    setSelected(language)
    void setUserPreferredLanguage(language).then(() => dispatch(askAnew))
    setTimeout(closeSheet, TICK_SEEN_MS)
  }

  return { languages, selected, isLoading, hasFailed: dialogVisible, onSelectLanguage, closeSheet }
}
