import { configureStore } from '@reduxjs/toolkit'
import { animalsApiMiddleware, animalsApiReducers } from './animals/animals-store'
import { appointmentsReducer, appointmentsReducerPath } from './appointments/appointments-store'
import { useCountryReducers } from './country/country-slice'
import { userMiddleware, userReducer } from './user/user-store'

/** By request, such as "GET /api/v2/user". A number is the status of a refusal, 0 a lost network. */
type Answers = Record<string, unknown>

const answerWith = (answer: unknown) => {
  if (answer === 0) return Promise.reject(new TypeError('Failed to fetch'))
  if (answer instanceof Response) return Promise.resolve(answer.clone())
  const status = typeof answer === 'number' ? answer : 200
  return Promise.resolve(Response.json(answer ?? {}, { status }))
}

/** Stands for the network. Answers can be changed while it runs; gives the list of requests, which grows. */
export const fakeService = (answers: Answers) => {
  const requests: Request[] = []
  jest.spyOn(globalThis, 'fetch').mockImplementation(input => {
    const request = input as Request
    requests.push(request)
    return answerWith(answers[`${request.method} ${new URL(request.url).pathname}`])
  })
  return requests
}

/** A store with all that the service knows. */
export const createServiceStore = () =>
  configureStore({
    reducer: {
      [appointmentsReducerPath]: appointmentsReducer,
      ...userReducer,
      ...useCountryReducers,
      ...animalsApiReducers,
    },
    middleware: getDefault =>
      getDefault({ serializableCheck: false, immutableCheck: false }).concat([
        ...userMiddleware,
        ...animalsApiMiddleware,
      ]),
  })
