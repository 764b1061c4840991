import { storage } from '~/packages/storage'

const keyOf = (appointmentId: number) => `askedToRate.${appointmentId}`

export const noteAskedToRate = (appointmentId: number) => storage.set(keyOf(appointmentId), true)

/** Whether the owner was asked how this consultation was. The service hears nothing of those who skip the question. */
export const wasAskedToRate = (appointmentId: number) => storage.getBoolean(keyOf(appointmentId)) === true
