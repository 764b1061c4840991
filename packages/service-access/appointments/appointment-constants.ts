/** Marks of news on an appointment. */
export const AppointmentEvents = { JOURNAL: 'journal' } as const

export const DEFAULT_APPOINTMENTS_PER_PAGE = 10

/** The sections of a list of appointments, by the keys of their headings. */
export const UPCOMING_KEY = 'features.appointments.upcoming'
export const EARLIER_KEY = 'features.appointments.earlier'
