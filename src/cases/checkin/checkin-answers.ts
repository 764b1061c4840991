import { onNetworkReturn } from '~/packages/platform/network'
import { wasTold } from '~/packages/service-access'
import { storage } from '~/packages/storage'
import { checkinFlowApi } from './checkin-flow-api'
import type { CheckinOperation } from './start-checkin'

const { checkIn } = checkinFlowApi.endpoints

type Answers = Parameters<typeof checkIn.initiate>[0]

/** Outlives a lost network and the end of the application. */
const KEY = 'checkinAnswers'

export const keepAnswers = (answers: Answers) => storage.set(KEY, JSON.stringify(answers))

const send: CheckinOperation<void> = async dispatch => {
  const kept = storage.getString(KEY)
  if (!kept) return
  const { error } = await dispatch(checkIn.initiate(JSON.parse(kept) as Answers, { track: false }))
  if (error && wasTold(error)) throw new Error('The answers of a check-in could not be sent', { cause: error })
  storage.delete(KEY) // also when they are refused: the same ones always would be
}

let sending: Promise<void> | undefined

/** Sends what an owner answered and the service doesn't have yet. Rejects while it can't be reached. */
export const sendKeptAnswers: CheckinOperation<void> = async dispatch => {
  sending ??= dispatch(send).finally(() => {
    sending = undefined
  })
  await sending
}

/** Sends them now, or else when the network is back. */
export const submitAnswers: CheckinOperation<void> = async dispatch => {
  try {
    await dispatch(sendKeptAnswers)
  } catch {
    const stopWaiting = onNetworkReturn(() => {
      stopWaiting()
      void dispatch(submitAnswers)
    })
  }
}
