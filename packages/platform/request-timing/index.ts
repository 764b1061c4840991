import { firebase } from '../firebase'
import type { RequestTiming } from './types'

export const requestTiming: RequestTiming = {
  start: async (url, method) => {
    if (!firebase) return { stop: () => Promise.resolve() }
    const { getPerformance, httpMetric } = firebase.perf
    const metric = httpMetric(getPerformance(), url, method as Parameters<typeof httpMetric>[2])
    await metric.start()
    return {
      stop: async responseCode => {
        metric.setHttpResponseCode(responseCode)
        await metric.stop()
      },
    }
  },
}
