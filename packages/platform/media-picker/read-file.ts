/** Phones let only this older way read their own files. */
export const readFile = (uri: string) =>
  new Promise<Blob>((resolve, reject) => {
    const reading = new XMLHttpRequest()
    reading.responseType = 'blob'
    reading.addEventListener('load', () => resolve(reading.response as Blob))
    reading.addEventListener('error', () => reject(new Error('The file could not be read')))
    reading.open('GET', uri)
    reading.send()
  })
