/*
 * Checks which requests a `HttpClient` really sends, with `fetch` replaced so that nothing leaves
 * the test. `answerWith` sets the answer and returns a function that lists the calls so far.
 */
import { HttpClient } from './http-client'

const answerWith = (status: number, body = '') => {
  const spy = jest
    .spyOn(globalThis, 'fetch')
    .mockImplementation(() => Promise.resolve(new Response(body || null, { status })))
  // Maps the calls only when asked, so requests made after `answerWith` are in the list too.
  return () => spy.mock.calls.map(([url, init]) => [url, init?.method, init?.headers])
}

afterEach(() => jest.restoreAllMocks())

test('a request goes to the base with the headers of its own client alone', async () => {
  const sent = answerWith(200, '{"data":1}')
  const client = new HttpClient().setBaseUrl('https://service.example/').setAuthHeader('secret')
  // Just `market` reaches the address, since `region` is null. The slash that ends the base and
  // the one that starts the path become a single one.
  await client.makeRequest({ method: 'put', url: '/token', params: { market: 826, region: null } })
  await new HttpClient().setBaseUrl('https://other.example').makeRequest({ method: 'get', url: 'a' })

  expect(sent()).toEqual([
    ['https://service.example/token?market=826', 'PUT', { Authorization: 'Bearer secret' }],
    ['https://other.example/a', 'GET', {}],
  ])
})

test('without a base nothing is sent', async () => {
  const sent = answerWith(200)
  // The empty base replaces the one set by the constructor. The request then fails with no
  // `response`, as it was never sent.
  const request = new HttpClient().setBaseUrl('').setAuthHeader('secret').makeRequest({ method: 'put', url: '/token' })
  await expect(request).rejects.toMatchObject({ response: undefined })
  expect(sent()).toEqual([])
})

test('a failure is logged without what was sent, and still fails', async () => {
  answerWith(500)
  const log = jest.spyOn(console, 'error').mockImplementation()
  const request = { method: 'post', url: 'rating?name=Ada', data: { password: 'x' } }
  await expect(new HttpClient().logResponse().makeRequest(request)).rejects.toMatchObject({ response: { status: 500 } })
  expect(log.mock.calls).toEqual([['POST rating failed with 500']])
})

test('the Swedish platform and back gives the first address again', () => {
  const client = new HttpClient('production')
  const first = client.getBaseUrl()
  // Guards against a switch that does nothing, which would pass the last check as well.
  expect(client.setApiPlatform('SE').getBaseUrl()).not.toBe(first)
  expect(client.setApiPlatform('INTL').getBaseUrl()).toBe(first)
})
