import { nanoid } from '@reduxjs/toolkit'
import { DialogType, navigationRef, resetToHome, type ScreenName, type ScreenTarget } from '~/packages/navigation'

/** The way to an insurer, which is over as a whole. */
export const LOOKUP_FLOW_SCREEN_NAMES: ScreenName[] = [
  'InsureAnimalScreen',
  'InsuranceDetailsScreen',
  'SelectInsurance',
  'InsuranceLookup',
  'LookupForm',
  'AnimalHolder',
  'InvitePolicyHolder',
  'SetupBankId',
  'AuthenticateBankId',
  'EmailVerification',
  'PhoneVerification',
  'PartnerLookupForm',
]

/** Takes screens away in one step. What is left shows again, or the next screen above it; dialogs stay on top. */
export const dropScreens = (names: ScreenName[], next?: ScreenTarget) => {
  const root = navigationRef.getRootState()
  if (!root) return
  const { routes, ...state } = root
  const kept = routes.filter(({ name }) => !names.some(dropped => dropped === name))
  const screens = kept.filter(({ name }) => !(name in DialogType))
  const left = [
    ...screens,
    ...(next ? [{ ...next, key: nanoid() }] : []),
    ...kept.filter(route => !screens.includes(route)),
  ]
  if (left.length === 0) resetToHome()
  else navigationRef.resetRoot({ ...state, routes: left, index: left.length - 1 })
}

/** Ends the way to an insurer: back to where it began, or on to the next screen. */
export const leaveLookup = (next?: ScreenTarget) => dropScreens(LOOKUP_FLOW_SCREEN_NAMES, next)
