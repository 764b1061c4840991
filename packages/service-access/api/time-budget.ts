/** The requests together took longer than anybody waits. */
export class TimeIsUpError extends Error {}

export type WithinTime = <Answer>(request: Promise<Answer>) => Promise<Answer>

/** Requests that share one time limit. What happens between them, such as a prompt to the owner, doesn't count. */
export const createTimeBudget = (milliseconds: number): WithinTime => {
  let left = milliseconds

  return async request => {
    const startedAt = Date.now()
    let timer: ReturnType<typeof setTimeout> | undefined
    const timeIsUp = new Promise<never>((_, reject) => {
      timer = setTimeout(() => reject(new TimeIsUpError()), left)
    })
    try {
      return await Promise.race([request, timeIsUp])
    } finally {
      clearTimeout(timer)
      left = Math.max(0, left - (Date.now() - startedAt))
    }
  }
}
