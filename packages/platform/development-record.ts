/**
 * Keeps, in one global object, a list of entries for each outside service, in the order in which
 * they were recorded. `record` makes the object and each service's list at their first use, and
 * leaves no trace in a production build.
 */
interface DevelopmentRecord {
  appAnalytics: { name: string; properties?: Record<string, unknown> }
  productAnalytics: { name: string; properties?: Record<string, unknown> }
  attribution: string
  customerMessaging: object
  errorReports: object
}

type Entries = { [Service in keyof DevelopmentRecord]?: DevelopmentRecord[Service][] }

declare global {
  /** What the application told outside services, for developers and journeys: `developmentRecord.appAnalytics`. */
  var developmentRecord: Entries | undefined
}

export const record = <Service extends keyof DevelopmentRecord>(
  service: Service,
  entry: DevelopmentRecord[Service],
) => {
  if (process.env.EXPO_PUBLIC_ENV === 'production') return
  const entries: Entries = (globalThis.developmentRecord ??= {})
  // Holds the list inside the global object, not a copy, so the push below shows there.
  const list: DevelopmentRecord[Service][] = (entries[service] ??= [])
  list.push(entry)
}
