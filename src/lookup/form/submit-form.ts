import type { NavigationProp } from '@react-navigation/native'
import { isoDay } from '~/packages/localisation'
import { StackActions, type ScreenRoute } from '~/packages/navigation'
import type { User } from '~/packages/service-access'
import type { IdentityField, InsurancePartner, LookupData } from '../lookup-records'
import type { LookupFormValues } from './form-values'

const withoutBlanks = (text = '') => text.replace(/\s/g, '')
const tidyEmail = (email = '') => email.trim().toLowerCase()

const toLookupData = ({ policyNumber: _, ...values }: LookupFormValues): LookupData => {
  const { dateOfBirth, email, phoneNumber, countryCode, ...others } = values
  return {
    ...others,
    email: tidyEmail(email),
    ...(dateOfBirth && { dateOfBirth: isoDay(dateOfBirth) }),
    ...(phoneNumber ? { mobilePhone: countryCode + phoneNumber } : { countryCode }),
  }
}

/** Nobody looks up somebody else's policy: the number, or else the address, must have been proven to be the owner's. */
const findContactToProve = (data: LookupData, requiredFields: IdentityField[], user: Partial<User>) => {
  const phone = withoutBlanks(data.mobilePhone)
  if (requiredFields.includes('mobilePhone'))
    return phone && phone === withoutBlanks(user.phoneNumber?.e164) && user.phoneVerified ? undefined : 'phone'
  if (!requiredFields.includes('email')) return undefined
  return data.email === tidyEmail(user.email) && user.emailVerified ? undefined : 'email'
}

interface Submission {
  values: LookupFormValues
  /** What the insurer asks for. */
  requiredFields: IdentityField[]
  selectedPartner: InsurancePartner
  user: Partial<User>
  navigation: Pick<NavigationProp<ReactNavigation.RootParamList>, 'dispatch' | 'isFocused' | 'navigate'>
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
    const { error } = await addInsurance({ animalId, partnerId, policyNumber: values.policyNumber })
    if (!error && navigation.isFocused()) navigation.navigate('AnimalCreatedScreen', { animalId })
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
