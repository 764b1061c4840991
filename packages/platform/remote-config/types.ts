export interface RemoteConfigValue {
  asString(): string
  asNumber(): number
  asBoolean(): boolean
}

export interface RemoteConfig {
  setFetchTimeout(milliseconds: number): Promise<void>
  /** The values in force until others were fetched. */
  setDefaults(values: Record<string, string>): Promise<void>
  /** Rejects when the values can't be fetched; those in force stay. */
  fetchAndActivate(): Promise<void>
  /** Nothing when the key has neither a fetched value nor a default. */
  getValue(key: string): RemoteConfigValue | undefined
  getAll(): Record<string, RemoteConfigValue>
}
