import { app } from './app'

interface Answer {
  status: number
  headers: Headers
  [field: string]: unknown
}

interface Settings {
  method?: string
  token?: string
  key?: string
  body?: object
}

/** Asks the service as the application does. The fields of its answer stand beside the status. */
export const ask = async (path: string, { method, token = '', key = '', body }: Settings = {}): Promise<Answer> => {
  const headers = { Authorization: `Bearer ${token}`, 'clinic-key': key }
  const answer = await app.request(path, { method, headers, body: body && JSON.stringify(body) })
  const text = await answer.text()
  return { ...(text ? (JSON.parse(text) as object) : {}), status: answer.status, headers: answer.headers }
}

interface Created {
  token: string
  user: { id: number; uuid: string; email: string }
  /** Those that `details` asks for, in the same order. */
  animals: { id: number }[]
  appointments: { id: number }[]
}

/** `createOwner({ animals: [{ name: 'Rex' }], appointments: [{ animal: 'Rex', startsInMinutes: 2 }] })` */
export const createOwner = async (details: object = {}) =>
  (await ask('/clinic/owners', { method: 'POST', body: details })) as unknown as Created

export const listOf = async (path: string, token: string) =>
  (await ask(path, { token })).data as { id: number; journal?: { id: number } }[]
