const ids = new Map<number, string>()

/** Under which id the phone shows the call of an appointment. */
export const notificationIds = {
  add: (appointmentId: number, notificationId: string) => void ids.set(appointmentId, notificationId),
  remove: (appointmentId: number) => void ids.delete(appointmentId),
  find: (appointmentId: number) => ids.get(appointmentId),
}
