import { userToken } from '~/packages/service-access'

/** What names the caller to a developer endpoint: nothing when nobody is signed in. */
export const authorization = async (): Promise<Record<string, string>> => {
  const token = await userToken.get()
  return token ? { Authorization: `Bearer ${token}` } : {}
}
