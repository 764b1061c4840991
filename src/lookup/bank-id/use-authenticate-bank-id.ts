import { useIsFocused, useRoute } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { dropScreens, type ScreenRoute } from '~/packages/navigation'
import { hasDataProperty } from '~/packages/service-access'
import { useGetOrderRefQuery, useLazyGetQRCodeQuery } from '../bankid-qr-code-api'

/** The code changes each second, and whoever has identified waits: the next request follows each answer. */
const POLLING_MS = 1
/** While a dialog says that something went wrong, the holder may still get through. */
const PATIENT_POLLING_MS = 1000

const isErrorWithMessage = (value: unknown): value is { message: string } =>
  typeof value === 'object' && value !== null && 'message' in value && typeof value.message === 'string'

const isExpired = (error: unknown) =>
  hasDataProperty(error) && isErrorWithMessage(error.data) && error.data.message === 'QR Code expired'

/** Has the policy holder identify with the BankID application, and looks for policies with what that tells. */
export const useAuthenticateBankId = () => {
  const { animalId, partnerId } = useRoute<ScreenRoute<'AuthenticateBankId'>>().params
  const isFocused = useIsFocused()
  const [failure, setFailure] = useState<'expired' | 'unexpected'>()
  const { data: order, error: orderError } = useGetOrderRefQuery()
  const [getQRCode, { data: answer, error: codeError }] = useLazyGetQRCodeQuery({
    pollingInterval: isFocused ? (failure ? PATIENT_POLLING_MS : POLLING_MS) : 0,
    selectFromResult: ({ data, error }) => ({ data, error }), // redraws for a new code, not for each request
  })

  const orderRef = order?.status === 'pending' ? order.orderRef : undefined
  useEffect(() => {
    if (isFocused && orderRef) void getQRCode(orderRef)
  }, [getQRCode, isFocused, orderRef])

  // The first failure says what happened; others may follow from it.
  const error = orderError ?? codeError
  if (error && !failure) setFailure(isExpired(error) ? 'expired' : 'unexpected')

  const { givenName: firstName, surname: lastName, personalNumber: ssn } = answer?.user ?? {}
  const isIdentified = answer?.status === 'complete' && !!ssn
  const leadOn = useEffectEvent(() =>
    dropScreens(['AuthenticateBankId'], {
      name: 'InsuranceLookup',
      params: { animalId, partnerId, lookupData: { firstName, lastName, ssn } },
    }),
  )
  useEffect(() => {
    if (isIdentified) leadOn()
  }, [isIdentified])

  return {
    animalId,
    code: answer?.status === 'pending' ? answer.code : undefined,
    failure,
    /** This order is over: the next visit starts another. */
    closeErrorDialogs: () =>
      dropScreens(['SetupBankId', 'AuthenticateBankId'], { name: 'SetupBankId', params: { animalId, partnerId } }),
  }
}
