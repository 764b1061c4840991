import { Sentry, startErrorReporting } from './sentry'

const reportOf = (...report: Parameters<typeof Sentry.captureException>) => {
  Sentry.captureException(...report)
  return globalThis.developmentRecord?.errorReports?.at(-1)
}

beforeEach(() => {
  globalThis.developmentRecord = undefined
  jest.spyOn(console, 'error').mockImplementation()
  startErrorReporting()
})

test.each([undefined, 0, 422])('a request that ended with %s is not reported', statusCode => {
  expect(reportOf('Refused', { extra: { statusCode, payload: {} } })).toBeUndefined()
})

test('a report names neither owners nor their secrets', () => {
  const payload = { name: 'Biscuit', email: 'ada@example.com', push: { tokenType: 'voip', token: 'x' } }
  const refused = Object.assign(new Error('ada@example.com is taken'), { request: { headers: { Authorization: 'x' } } })
  const extra = { statusCode: 500, payload, error: refused, notes: ['call +46 70 123 45 67', '19900101-1234', 'limps'] }

  expect(reportOf(new Error('No answer for eyJhbGci.eyJzdWIi.c2ln'), { extra })).toEqual({
    message: 'No answer for …',
    extra: {
      statusCode: 500,
      payload: { name: 'Biscuit', push: {} },
      error: { name: 'Error', message: '… is taken', request: { headers: {} } },
      notes: ['call …', '…', 'limps'],
    },
  })
})
