import type { UseControllerProps } from 'react-hook-form'
import { t } from '~/packages/localisation'

export interface PhoneForm {
  /** "+" and digits. */
  countryCode: string
  /** The number without its calling code. */
  phoneNumber: string
  /** Holds no value, only the error of a refused code. */
  failedOtp: string
}

type Rules = UseControllerProps<PhoneForm>['rules']

export const countryCodeRules: Rules = { required: true }

export const phoneNumberRules: Rules = {
  required: true,
  minLength: 3,
  maxLength: 100,
  validate: number => /^[0-9]*$/.test(number) || t('features.identity.phone_number_screen.invalid_number'),
}
