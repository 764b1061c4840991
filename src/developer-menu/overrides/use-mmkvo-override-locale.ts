import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { LanguageCode } from '~/packages/constants'
import { getPreferredLanguage, setPreferredLanguage } from '~/packages/service-access'

/** The language that a developer sets in place of the market's. It outlives restarts and sign-out. */
export const useMMKVOOverrideLocale = () => {
  const dispatch = useDispatch()
  const overrideLocale = useSelector(getPreferredLanguage) ?? ''
  const [isEmptyOverrideLocale, setIsEmptyOverrideLocale] = useState(true) // an owner's own choice is no override

  const setOverrideLocale = (code: LanguageCode | '') => {
    dispatch(setPreferredLanguage(code))
    setIsEmptyOverrideLocale(code === '')
  }

  return {
    overrideLocale,
    isEmptyOverrideLocale,
    setOverrideLocale,
    deleteOverrideLocale: () => setOverrideLocale(''),
  }
}
