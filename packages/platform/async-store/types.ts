/** What must outlive a sign-out: the clearing of the fast store doesn't touch it. */
export interface AsyncStore<Key extends string = string> {
  getItem(key: Key): Promise<string | null>
  setItem(key: Key, value: string): Promise<void>
  removeItem(key: Key): Promise<void>
}
