import type { AnimalTypeKey } from '~/packages/constants'
import { changesPets, quilmarApi, readRecord, unlessDone, type Animal } from '~/packages/service-access'

/** What the owner of a pet sends to somebody. */
interface Invitation {
  /** The code by which the invitation is known. */
  uuid: string
  link: string
}

/** What the invited one may know before accepting. */
interface ReceivedInvitation {
  user: { firstName: string; lastName: string }
  animal: { name: string; animalType: { key: AnimalTypeKey } }
}

const sharedAnimalInvitationApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    getInvitationDetailsByAnimalId: build.query<Invitation, { animalId: number }>({
      query: ({ animalId }) => ({ url: `/api/v2/animals/${animalId}/shared/invite`, method: 'GET' }),
      transformResponse: readRecord<Invitation>,
    }),
    getInvitationDetailsByInviteCode: build.query<Partial<ReceivedInvitation>, { inviteCode: string }>({
      query: ({ inviteCode }) => ({
        url: `/api/v2/animals/shared/invite/${encodeURIComponent(inviteCode)}`,
        method: 'GET',
      }),
      transformResponse: (answer: { data?: ReceivedInvitation } | null) => answer?.data ?? {},
    }),
    /** An invitation works once: when it is refused, an earlier try may have brought the pet. */
    acceptInvitation: build.mutation<unknown, { inviteCode: string; animalName: string }>({
      queryFn: async ({ inviteCode, animalName }, _api, _options, ask) => {
        const url = `/api/v2/animals/shared/invite/${encodeURIComponent(inviteCode)}/accept`
        return unlessDone(await ask({ url, method: 'POST' }), async () => {
          const { data: pets } = await ask({ url: '/api/v2/animals', params: { withShared: 1 } })
          const isShared = (pet: Animal) => !pet.isAuthenticatedUserAnimalOwner && pet.name === animalName
          return !!(pets as { data?: Animal[] } | undefined)?.data?.some(isShared)
        })
      },
      ...changesPets,
    }),
  }),
})

export const {
  useAcceptInvitationMutation,
  useGetInvitationDetailsByAnimalIdQuery,
  useGetInvitationDetailsByInviteCodeQuery,
} = sharedAnimalInvitationApi
