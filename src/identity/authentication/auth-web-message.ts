export interface AuthWebMessage {
  type: string
  payload: Record<string, unknown>
}

/** What the hosted page tells, or nothing when a text is no message. */
export const readAuthWebMessage = (text: string): AuthWebMessage | undefined => {
  try {
    const message = JSON.parse(text) as { type?: unknown; payload?: unknown } | null
    const type = message?.type
    return typeof type === 'string' && type
      ? { type, payload: Object(message?.payload) as AuthWebMessage['payload'] }
      : undefined
  } catch {
    return undefined
  }
}
