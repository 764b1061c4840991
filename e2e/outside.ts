import { expect, test as base } from './journey'

interface Outside {
  /** What the clinic sends to the owner's phone. */
  send: (operation: 'push' | 'link', sent: object) => Promise<void>
}

export const test = base.extend<Outside>({
  send: async ({ request, clinic, owner }, provide) => {
    await provide(async (operation, sent) => {
      const deliver = async () => {
        const answer = await request.post(`${clinic}/${operation}`, { data: { ...sent, to: owner.email } })
        return ((await answer.json()) as { reached: number }).reached
      }
      // Once the application has told the service where it can be reached.
      await expect.poll(deliver).toBe(1)
    })
  },
})

export { expect } from './journey'
