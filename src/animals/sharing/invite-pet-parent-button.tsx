import { useRef, type ComponentProps } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { Sentry } from '~/packages/monitoring'
import { shareMessage } from '~/packages/platform/share'
import { useUser, type Animal } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { Button } from '~/packages/ui-kit/molecules'
import { useInvitationLink } from './use-invitation-link'

type ButtonProps = ComponentProps<typeof Button>

interface Props {
  animal: Animal
  buttonText?: string
  buttonType?: ButtonProps['type']
  ButtonIcon?: ButtonProps['icon']
  buttonInverted?: boolean
  testID?: string
}

/** Sends somebody the invitation to a pet. */
export const InvitePetParentButton = ({
  animal: { id: animalId, name: animalName },
  buttonText = '',
  buttonType,
  ButtonIcon,
  buttonInverted,
  testID = 'InvitePetParentButton',
}: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.shared_animals' })
  const { user } = useUser()
  const { initialInviteLink, isInviteLinkLoading, refetchInvitationLink } = useInvitationLink({ animalId })
  // An invitation works once, so each further person gets one of their own.
  const isLinkUnused = useRef(true)

  const takeLink = async () => {
    if (isLinkUnused.current && initialInviteLink) {
      isLinkUnused.current = false
      return initialInviteLink
    }
    const { data } = await refetchInvitationLink()
    isLinkUnused.current = false
    return data?.link
  }

  const [share] = useOneAtATime(async () => {
    try {
      const link = await takeLink()
      if (!link) return
      handleEventTracker('invite_pet_parent_click')
      const { firstName = '', lastName = '' } = user
      const message = t('animal_parents_invite_msg', { firstName, lastName, animalName })
      const { wasShared, activityType } = await shareMessage(`${message} ${link}`)
      if (wasShared) handleEventTracker('invite_pet_parent_sent', { activity_type: activityType })
    } catch (error) {
      Sentry.captureException(error)
    }
  })

  return (
    <Button
      testID={testID}
      text={buttonText}
      type={buttonType}
      icon={ButtonIcon}
      inverted={buttonInverted}
      isLoading={isInviteLinkLoading}
      onPress={share}
    />
  )
}
