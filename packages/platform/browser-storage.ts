/** One part of the browser's storage. Parts are kept apart by the start of their keys, so one can be emptied alone. */
export const browserStorage = (name: string) => {
  const start = `${name}:`
  return {
    get: (key: string) => localStorage.getItem(start + key),
    set: (key: string, value: string) => localStorage.setItem(start + key, value),
    remove: (key: string) => localStorage.removeItem(start + key),
    clear: () =>
      Object.keys(localStorage)
        .filter(key => key.startsWith(start))
        .forEach(key => localStorage.removeItem(key)),
  }
}
