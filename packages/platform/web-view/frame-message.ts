import { hasOriginOf } from './has-origin-of'

/**
 * What a framed page tells: a text for the application, or its new address. A frame keeps that to itself, so the local
 * service's pages post it: {"type":"address","payload":{"url":"…"}}.
 */
export const readFrameMessage = (
  { data, origin }: Pick<MessageEvent<unknown>, 'data' | 'origin'>,
  trusted: string[],
): { text?: string; address?: string } => {
  if (typeof data !== 'string' || !hasOriginOf(origin, trusted)) return {}
  try {
    const message = JSON.parse(data) as { type?: string; payload?: { url?: string } } | null
    return message?.type === 'address' ? { address: message.payload?.url } : { text: data }
  } catch {
    return { text: data }
  }
}
