import { HttpError } from './http-error'

const failure = (statusCode?: number) => ({
  extra: { statusCode, payload: { email: 'a@b.se', name: 'Ada', password: 'x' } as Record<string, unknown> },
})

test('a failed request is reported without personal data', () => {
  expect(HttpError.handle(failure(500))?.extra.payload).toEqual({ name: 'Ada' })
})

test.each([undefined, 0, 422])('a request that ended with %s is not reported', status => {
  expect(HttpError.handle(failure(status))).toBeNull()
})
