/** A browser tells no setting of the clock: that of its language counts. */
export const uses24HourClock = () =>
  new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12 !== true
