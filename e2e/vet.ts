import { expect, test as base } from './journey'

interface Vet {
  /** The other side of the owner's only appointment: `vet('call')`, or any button that its row has on the clinic page. */
  vet: (operation: string, details?: object) => Promise<void>
}

/** For journeys in which a vet calls. The owner has allowed camera and microphone before. */
export const test = base.extend<Vet>({
  permissions: ['camera', 'microphone'],
  // The insurer's edition asks for a policy before anything else.
  ownerHas: { animals: [{ name: 'Rex', insurer: 'Grelland' }], appointments: [{ animal: 'Rex', startsInMinutes: -1 }] },
  vet: async ({ request, clinic, records }, provide) => {
    const [appointment] = await records<{ id: number }>('/api/v2/appointments')
    await provide(async (operation, details) => {
      const data = { appointmentId: appointment?.id, ...details }
      const play = async () => {
        const answer = await request.post(`${clinic}/${operation}`, { data })
        return ((await answer.json()) as { reached?: number }).reached
      }
      // These reach the owner once the application has told the service where it can be reached, or has joined the session.
      if (['call', 'break-session'].includes(operation)) await expect.poll(play).toBe(1)
      else await play()
    })
  },
})

export { expect }
