import { skipToken } from '@reduxjs/toolkit/query'
import {
  useAcceptInvitationMutation,
  useGetInvitationDetailsByAnimalIdQuery,
  useGetInvitationDetailsByInviteCodeQuery,
} from './shared-animal-invitation-api'

interface Options {
  /** Of an invitation that somebody received. */
  inviteCode?: string
  /** Of a pet that the owner shares. */
  animalId?: number
}

/** The invitation to a pet, for the one who sends it and for the one who got it. */
export const useInvitationLink = ({ inviteCode, animalId }: Options) => {
  const anew = { refetchOnMountOrArgChange: true }
  const sent = useGetInvitationDetailsByAnimalIdQuery(animalId ? { animalId } : skipToken, anew)
  const code = sent.currentData?.uuid ?? inviteCode
  const received = useGetInvitationDetailsByInviteCodeQuery(code ? { inviteCode: code } : skipToken, anew)
  const [acceptInvitation, acceptance] = useAcceptInvitationMutation()
  const { user, animal } = received.currentData ?? {}

  return {
    isLoading: received.isLoading || sent.isFetching || acceptance.isLoading,
    isError: received.isError || sent.isError || acceptance.isError,
    inviteReceivedDetails: {
      inviterFirstName: user?.firstName,
      inviterLastName: user?.lastName,
      sharedAnimalName: animal?.name ?? '',
      sharedAnimalSpices: animal?.animalType.key ?? ('' as const),
    },
    /** Why the invitation that somebody received could not be read. */
    lookupError: received.error,
    retryLookup: received.refetch,
    isLookingUp: received.isFetching,
    isInviteLinkLoading: sent.isFetching,
    initialInviteLink: sent.currentData?.link,
    accept: (inviteCode: string) => acceptInvitation({ inviteCode, animalName: animal?.name ?? '' }).unwrap(),
    refetchInvitationLink: () => sent.refetch(),
  }
}
