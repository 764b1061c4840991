const twoDigits = (value: number) => String(value).padStart(2, '0')

/** Minutes and seconds, as 01:05. */
export const formatDuration = (duration: number) => {
  const seconds = Math.round(duration)
  return `${twoDigits(Math.floor(seconds / 60))}:${twoDigits(seconds % 60)}`
}
