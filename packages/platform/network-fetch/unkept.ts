/** Phones know no such setting as a browser's `cache`: the header tells them. */
export const unkept = (input: RequestInfo | URL, init?: RequestInit): RequestInit => {
  const headers = new Headers(init?.headers ?? (input instanceof Request ? input.headers : undefined))
  headers.set('Cache-Control', 'no-store')
  return { headers }
}
