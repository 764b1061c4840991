/** What the checkout page tells. */
export type PaymentWebMessage =
  | { type: 'navigateBack' }
  | { type: 'PaymentComplete'; payload: { appointment_id: unknown } }
  | { type: 'PaymentError'; payload: { errorCode: string } }

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

const parse = (text: string): unknown => {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}

/** Nothing for whatever else a page posts. */
export const readPaymentWebMessage = (text: string): PaymentWebMessage | undefined => {
  const message = parse(text)
  if (!isRecord(message)) return undefined
  const { type, payload } = message
  if (type === 'navigateBack') return { type }
  if (!isRecord(payload)) return undefined
  if (type === 'PaymentComplete') return { type, payload: { appointment_id: payload.appointment_id } }
  const { errorCode } = payload
  return type === 'PaymentError'
    ? { type, payload: { errorCode: typeof errorCode === 'string' ? errorCode : '' } }
    : undefined
}
