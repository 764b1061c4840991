import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import { SERVICE_ICONS } from '~/src/services'
import { useJoinConsultation } from './use-join-consultation'

const isDark = featureConfigurations.serviceCard.highlight === 'background'

interface Props {
  animal: Animal
  appointment: Appointment
}

/** A consultation that runs now. The whole card joins it. */
export const OngoingAppointmentListItem = ({ animal, appointment }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.home' })
  const onJoinPress = useJoinConsultation(appointment)
  const icon = SERVICE_ICONS[appointment.service.key]
  const testID = 'OngoingAppointmentListItem'

  return (
    <CardWrapper
      animated
      exiting={{ durationMs: 100 }}
      onPress={onJoinPress}
      holdsButton
      backgroundColorOverride={isDark ? 'bg-dark' : 'bg-light'}
      additionalStyles={`mx-5 my-2 px-4 pb-7 pt-3 ${isDark ? '' : 'border-2 border-dark'}`}
    >
      <ListItemAction
        testID={`${testID}-${animal.id}-appointment-${appointment.id}`}
        primaryLabel={appointment.service.name}
        secondaryLabel={t('video_call')}
        icon={
          icon
            ? { icon, size: 40, fill: isDark ? colors.white[1] : colors.accent, testID: `${testID}-icon` }
            : undefined
        }
        leftIconStyle={tw`-ml-1 pl-0`}
        pill={{ text: t('appointment_started.ongoing'), variant: 'active', size: 'small' }}
        infoMode
        inverted={isDark}
      />
      <ListItemDivider marginLeft="minor" marginRight="minor" inverted={isDark} extraStyle="mb-3 mt-1" />
      <Typography
        testID={`${testID}-additional-info`}
        text={t('appointment_started.your_appointment_just_started', {
          vet: appointment.booking?.veterinary.displayName ?? '',
        })}
        inverted={isDark}
        extraStyle={`mb-3 text-body ${isDark ? 'text-white-1' : 'text-black-1'}`}
      />
      <Button
        testID={`${testID}-join-button`}
        text={t('appointment_started.join_call')}
        inverted={isDark}
        onPress={onJoinPress}
      />
    </CardWrapper>
  )
}
