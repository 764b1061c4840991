import type { NavigationProp } from '@react-navigation/native'
import parsePhoneNumber from 'libphonenumber-js/min'
import { isoDay, t } from '~/packages/localisation'
import { StackActions, type ScreenRoute } from '~/packages/navigation'
import type { User } from '~/packages/service-access'
import type { IdentityField, InsurancePartner, LookupData } from '../lookup-records'
import { whenFocused } from '../when-focused'
import type { LookupFormValues } from './form-values'

const digitsOf = (text = '') => text.replace(/\D/g, '')
const tidyEmail = (email = '') => email.trim().toLowerCase()

/** Many write the 0 that is dialled at home. Behind a calling code it is no part of the number. */
const toMobilePhone = (countryCode: string, phoneNumber: string) =>
  countryCode + (parsePhoneNumber(`+${digitsOf(countryCode)}${phoneNumber}`)?.nationalNumber ?? phoneNumber)

const toLookupData = (values: LookupFormValues): LookupData => {
  const { firstName, lastName, postalCode, ssn, dateOfBirth, email, phoneNumber, countryCode } = values
  return {
    firstName: firstName.trim(),
    lastName: lastName.trim(),
    postalCode: postalCode.trim(),
    ssn: ssn.trim(),
    email: tidyEmail(email),
    ...(dateOfBirth && { dateOfBirth: isoDay(dateOfBirth) }),
    ...(phoneNumber ? { mobilePhone: toMobilePhone(countryCode, phoneNumber) } : { countryCode }),
  }
}

/** Nobody looks up somebody else's policy: the number, or else the address, must have been proven to be the owner's. */
const findContactToProve = (data: LookupData, requiredFields: IdentityField[], user: Partial<User>) => {
  const phone = digitsOf(data.mobilePhone)
  if (requiredFields.includes('mobilePhone'))
    return phone && phone === digitsOf(user.phoneNumber?.e164) && user.phoneVerified ? undefined : 'phone'
  if (!requiredFields.includes('email')) return undefined
  return data.email === tidyEmail(user.email) && user.emailVerified ? undefined : 'email'
}

type Navigation = Pick<
  NavigationProp<ReactNavigation.RootParamList>,
  'addListener' | 'dispatch' | 'isFocused' | 'navigate'
>

interface Submission {
  values: LookupFormValues
  /** What the insurer asks for. */
  requiredFields: IdentityField[]
  selectedPartner: InsurancePartner
  user: Partial<User>
  navigation: Navigation
  params: ScreenRoute<'LookupForm'>['params']
  addInsurance: (body: { animalId: number; partnerId: number; policyNumber: string }) => Promise<{ error?: unknown }>
}

/** Leads on to the lookup, over a proof where one is needed, or links the pet by its policy number. */
export const submitForm = async (submission: Submission) => {
  const { values, requiredFields, selectedPartner, user, navigation, params, addInsurance } = submission
  const { animalId, isPolicyHolder } = params
  if (!navigation.isFocused()) return // a second press, while the next screen comes

  if (!selectedPartner.hasActiveIntegration) {
    const partnerId = selectedPartner.insurance.partner_id
    const { error } = await addInsurance({ animalId, partnerId, policyNumber: values.policyNumber.trim() })
    if (error) return
    await whenFocused(navigation)
    navigation.navigate('AnimalCreatedScreen', { animalId })
    navigation.navigate('Alert', { title: t('features.lookup.insurance.success_message') })
    return
  }

  const lookupData = toLookupData(values)
  const lookup = { partnerId: selectedPartner.id, animalId, lookupData }
  const contact = findContactToProve(lookupData, requiredFields, user)
  navigation.dispatch(
    contact === 'phone'
      ? StackActions.push('PhoneVerification', lookup)
      : contact === 'email'
        ? StackActions.push('EmailVerification', { ...lookup, isPolicyHolder })
        : StackActions.push('InsuranceLookup', lookup),
  )
}
