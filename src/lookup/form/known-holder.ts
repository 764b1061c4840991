import parsePhoneNumber from 'libphonenumber-js/min'
import type { PolicyValidationData } from '../lookup-records'
import type { LookupFormValues } from './form-values'

const readPhone = (text: string): Partial<LookupFormValues> => {
  const number = parsePhoneNumber(text.startsWith('+') ? text : `+${text}`)
  return number?.isPossible() ? { countryCode: number.countryCallingCode, phoneNumber: number.nationalNumber } : {}
}

/** A birthday is the same day in every time zone, so its time, if there is one, counts for nothing. */
const readBirthday = (text: string): Partial<LookupFormValues> => {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(text) ?? []
  return year ? { dateOfBirth: new Date(Number(year), Number(month) - 1, Number(day)) } : {}
}

/** What the service knows of the policy holder, as the form has it. */
export const readKnownHolder = ({ first_name, last_name, email, phone_number, dob }: PolicyValidationData) =>
  ({
    ...(first_name && { firstName: first_name }),
    ...(last_name && { lastName: last_name }),
    ...(email && { email }),
    ...(phone_number && readPhone(phone_number)),
    ...(dob && readBirthday(dob)),
  }) satisfies Partial<LookupFormValues>
