const storeName = 'keys'
const keyName = 'sign-in'

const result = <Value>(request: IDBRequest<Value>) =>
  new Promise<Value>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result)
    request.onerror = () => reject(request.error ?? new Error('The key store failed'))
  })

const open = () => {
  const request = indexedDB.open('biometrics')
  request.onupgradeneeded = () => request.result.createObjectStore(storeName)
  return result(request)
}

const run = async <Value>(mode: IDBTransactionMode, work: (store: IDBObjectStore) => IDBRequest<Value>) => {
  const database = await open()
  try {
    return await result(work(database.transaction(storeName, mode).objectStore(storeName)))
  } finally {
    database.close()
  }
}

/** Holds a key whose private half can't be read out, only used. */
export const keyStore = {
  read: () => run('readonly', store => store.get(keyName) as IDBRequest<CryptoKey | undefined>),
  write: (key: CryptoKey) => run('readwrite', store => store.put(key, keyName)),
  clear: () => run('readwrite', store => store.delete(keyName)),
}
