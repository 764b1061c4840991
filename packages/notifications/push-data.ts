import type { PushData, PushMessage } from '~/packages/platform/push'

/** A vet is calling: the call screen shows it. */
export const isCallNotification = (data?: PushData) => data?.callNotification === '1'

/** Customer messaging shows its own messages. */
export const isBrazeNotification = ({ data }: PushMessage) => !!data?.ab_nc
