import { useLinkTo } from '@react-navigation/native'
import { handleCustomDeeplink } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { navigate, pathOfLink } from '~/packages/navigation'

interface LinkOfOwner {
  link: string
  firstName?: string
  lastName?: string
}

const INVITATION = /^\/([a-z]{2})\/invitecode\/([^/?]+)/i

/** The parts of an invitation to share a pet. */
const readInvitation = (path = '') => {
  const [, countryCode, inviteCode] = INVITATION.exec(path) ?? []
  return countryCode && inviteCode ? { countryCode, inviteCode } : undefined
}

/** Follows the link that the owner opened before signing in. */
export const useLinkRedirect = () => {
  const linkTo = useLinkTo()

  const linkRedirect = ({ link, firstName, lastName }: LinkOfOwner) => {
    const path = pathOfLink(link)
    const invitation = readInvitation(path)
    try {
      // Who shares a pet is known by name, so that is asked for first.
      if (invitation && !firstName && !lastName) navigate('AccountCompletionScreen', { inviteDetails: invitation })
      else if (path) linkTo(path)
      else void handleCustomDeeplink(link, linkTo)
    } catch (error) {
      Sentry.captureMessage('Faulty link', { level: 'error', extra: { error, link } })
    }
  }

  return { linkRedirect }
}
