import { waitFor } from '@testing-library/react'
import { createServiceStore, fakeService, type Answers } from '~/packages/service-access/fixtures'
import { forgetOwnerEntries } from '~/packages/storage'
import { keepAnswers, sendKeptAnswers, submitAnswers } from './checkin-answers'
import { checkinFlowReducer } from './checkin-flow-slice'
import type { CheckinDispatch } from './start-checkin'

const SENT = 'PUT /api/v2/appointments/217/check-ins/8'
const body = { symptoms: 'symptoms_improved' } as const

const answer = async (answers: Answers) => {
  const requests = fakeService(answers)
  const dispatch = createServiceStore({ checkinFlow: checkinFlowReducer }).dispatch as unknown as CheckinDispatch
  keepAnswers({ appointmentId: 217, checkinId: 8, body })
  await dispatch(submitAnswers)
  return { dispatch, requests }
}

beforeEach(forgetOwnerEntries)
afterEach(() => jest.restoreAllMocks())

test('answers given without a network are sent when it is back', async () => {
  const answers: Answers = { [SENT]: 0 }
  const { requests } = await answer(answers)
  answers[SENT] = {}
  dispatchEvent(new Event('online'))
  await waitFor(() => expect(requests).toHaveLength(2))
  expect(await requests[1]?.json()).toEqual(body)
})

test('answers that a failing service didn’t take are sent before it is asked for the next check-in', async () => {
  const answers: Answers = { [SENT]: 500 }
  const { dispatch, requests } = await answer(answers)
  await expect(dispatch(sendKeptAnswers)).rejects.toThrow()
  answers[SENT] = {}
  await dispatch(sendKeptAnswers)
  await dispatch(sendKeptAnswers)
  expect(requests).toHaveLength(3)
})

test('answers that were refused are not sent again', async () => {
  const { dispatch, requests } = await answer({ [SENT]: 422 })
  await dispatch(sendKeptAnswers)
  expect(requests).toHaveLength(1)
})
