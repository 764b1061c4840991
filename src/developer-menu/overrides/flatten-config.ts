/** Each value of a nested configuration by its path: "ui.button.type". Lists are values. */
export const flattenConfig = (config: unknown, prefix = ''): Record<string, unknown> => {
  // Anything but a plain object at the top gives an empty result, null and lists included.
  if (getValueType(config) !== 'object') return {}
  return Object.assign(
    {},
    ...Object.entries(config as object).map(([name, value]: [string, unknown]) => {
      const path = prefix ? `${prefix}.${name}` : name
      // A nested object passes its path down, so { ui: { button: { type: 'x' } } } becomes {
      // 'ui.button.type': 'x' }. An empty object leaves no entry at all.
      return getValueType(value) === 'object' ? flattenConfig(value, path) : { [path]: value }
    }),
  ) as Record<string, unknown>
}

export type ConfigValueType = 'undefined' | 'boolean' | 'number' | 'string' | 'array' | 'object'

export const getValueType = (value: unknown): ConfigValueType => {
  if (value === null || value === undefined) return 'undefined'
  // Has to come before typeof, which reports lists as 'object'.
  if (Array.isArray(value)) return 'array'
  const type = typeof value
  return type === 'boolean' || type === 'number' || type === 'object' ? type : 'string'
}

export const filterConfigBySearch = <Row extends { key: string }>(rows: Row[], search: string) =>
  search.trim() ? rows.filter(({ key }) => key.toLowerCase().includes(search.toLowerCase())) : rows
