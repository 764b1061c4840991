/** Query parameters as an address takes them. One without a value is left out. */
export const toQueryText = (params: Record<string, unknown>) => {
  const given = Object.entries(params).filter(([, value]) => value !== undefined && value !== null)
  return new URLSearchParams(given.map(([key, value]) => [key, String(value)])).toString()
}
