/** The device's IANA zone name, or nothing when it reports none. */
export const getTimeZone = (): string | undefined => Intl.DateTimeFormat().resolvedOptions().timeZone || undefined
