type Properties = Record<string, unknown>

const asEventValue = (value: unknown) => (typeof value === 'object' ? JSON.stringify(value) : value)

/** Event properties as the outside services take them: texts, numbers and flags. */
export const extractStringData = (properties: Properties): Properties =>
  Object.fromEntries(
    Object.entries(properties)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([key, value]) => [key, asEventValue(value)]),
  )

const ANALYTICS_PREFIX = 'analytics_'

/** What a push message or an incoming call says about itself for analytics. */
export const extractAnalyticsData = (data: Properties): Properties =>
  Object.fromEntries(
    Object.entries(data)
      .filter(([key]) => key.startsWith(ANALYTICS_PREFIX))
      .map(([key, value]) => [key.slice(ANALYTICS_PREFIX.length), value]),
  )

/** "AppointmentReminder" gives "appointment_reminder". */
export const pascalToSnake = (name: string) =>
  name
    .replace(/([a-z\d])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase()
