import { Config } from '~/packages/constants'
import { allowedReport } from './allowed-report'
import { Sentry, startErrorReporting } from './sentry'
import { writtenError } from './written-error'

const reported = () => globalThis.developmentRecord?.errorReports?.at(-1)
const reportOf = (problem: unknown, extra?: Record<string, unknown>) => {
  Sentry.captureException(problem, { extra })
  return reported()
}

let log: jest.SpyInstance

beforeEach(() => {
  globalThis.developmentRecord = undefined
  log = jest.spyOn(console, 'error').mockImplementation()
  jest.spyOn(console, 'warn').mockImplementation()
  startErrorReporting()
})

test.each([undefined, 0, 422])('a request that ended with %s is not reported', statusCode => {
  expect(reportOf(new Error('Refused'), { statusCode, payload: {} })).toBeUndefined()
})

test('of a request the way it went is told, and the names of its fields', () => {
  const payload = { email: 'ada@example.com', name: 'Biscuit', code: 481516, address: { street: 'Main St 1' } }
  const url = 'https://any.example/api/v2/animals/17/invites/AB12CD?search=limps'
  const extra = { method: 'PUT', url, statusCode: 409, errorCode: 'SHARED_TWICE', payload }
  expect(reportOf(new Error('Biscuit is shared with Ada'), extra)).toEqual({
    message: 'SHARED_TWICE: /api/v2/animals/17/invites/…',
    extra: {
      method: 'PUT',
      url: '/api/v2/animals/17/invites/…',
      statusCode: 409,
      errorCode: 'SHARED_TWICE',
      payload: { name: '…', code: '…', address: { street: '…' } },
    },
  })
})

test('of the rest ids, numbers, flags and known texts are told, and nothing that an owner typed', () => {
  Sentry.captureMessage('Error in CaseScreen', {
    extra: {
      place: 'useCase',
      userUUID: '0b7e9a52-6f0c-4d5e-9a51-3c1f5f7a9d10',
      animalId: 17,
      isOpen: true,
      notes: ['vomits since noon', 'Main St 1', '481516', 'SE-12345'],
      'Biscuit limps': true,
      error: { status: 'FETCH_ERROR', error: 'TypeError: Network request failed', data: { message: 'x', weight: 7 } },
      cause: new TypeError("Cannot read properties of undefined (reading 'Biscuit')"),
    },
  })
  expect(reported()).toEqual({
    message: 'Error in CaseScreen',
    extra: {
      place: 'useCase',
      userUUID: '0b7e9a52-6f0c-4d5e-9a51-3c1f5f7a9d10',
      animalId: 17,
      isOpen: true,
      notes: ['…', '…', '…', '…'],
      error: { status: 'FETCH_ERROR', error: 'Network request failed', data: { message: '…', weight: '…' } },
      cause: { type: 'TypeError', message: 'Cannot read properties' },
    },
  })
  expect(reportOf(new SyntaxError(`"vomits si"... is not valid JSON`))).toEqual({ message: 'is not valid JSON' })
  expect(reportOf(new Error('Biscuit limps'))).toEqual({ message: '…' })
})

test('of an error in the code’s own words these are told, reported itself or as a cause', () => {
  const error = writtenError('No pet is chosen')
  expect(reportOf(error)).toEqual({ message: 'No pet is chosen' })
  expect(reportOf('Failed to book', { error })).toEqual({
    message: 'Failed to book',
    extra: { error: { type: 'Error', message: 'No pet is chosen' } },
  })
})

test('errors and steps that the library notes by itself are held to the same', () => {
  const data = { method: 'GET', url: 'https://any.example/api/v2/breeds?search=pug', status_code: 200 }
  const report = {
    exception: { values: [{ type: 'Error', value: 'Biscuit limps' }] },
    breadcrumbs: [
      { category: 'fetch', data },
      { category: 'touch', message: 'Touch event within element: Biscuit', data: { from: 'Home', to: 'Cases' } },
    ],
  }
  expect(allowedReport(report)).toEqual({
    exception: { values: [{ type: 'Error', value: '…' }] },
    breadcrumbs: [
      { category: 'fetch', data: { ...data, url: '/api/v2/breeds' } },
      { category: 'touch', message: '…', data: { from: 'Home', to: 'Cases' } },
    ],
  })
})

test("the device's log learns no more than a report tells, and in production the place alone", () => {
  const limps = new Error('Biscuit limps')
  const extra = { place: 'useCase', note: 'Biscuit limps' }
  Sentry.captureException(limps, { extra })
  expect(JSON.stringify(log.mock.lastCall)).toMatch(/useCase.*error-reports\.test/)
  expect(JSON.stringify(log.mock.lastCall)).not.toMatch('limps')

  log.mockClear()
  Object.assign(Config, { ENV: 'production' })
  startErrorReporting()
  Sentry.captureException(limps, { extra })
  console.error(limps)
  console.error('A library was told', limps)
  expect(log.mock.calls).toEqual([['useCase'], ['…'], ['…']])
})
