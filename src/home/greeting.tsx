import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useUser, type Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { getOngoingAppointments, isVideoCall } from './ongoing-appointments/ongoing-appointments'

interface Props {
  /** Missing while nobody knows which pets there are. */
  animals?: Animal[]
}

const useGreeting = (animals?: Animal[]) => {
  const { t } = useTranslation({ keyPrefix: 'features.home.greeting' })
  if (!animals) return t('vet_ready')

  const ongoing = getOngoingAppointments(animals)
  if (ongoing?.ongoingAppointments.some(({ appointment }) => isVideoCall(appointment)))
    return t('ongoing_appointment', { petName: ongoing.firstOngoingAnimal.name })
  const [pet, ...others] = animals
  if (others.length > 0) return t('multiple_pets')
  return pet ? t('single_pet', { petName: pet.name }) : t('no_pets')
}

export const Greeting = ({ animals }: Props) => {
  const { t } = useTranslation()
  const { user } = useUser()
  const greeting = useGreeting(animals)
  return (
    <View style={tw`gap-1 px-5 pb-4`}>
      <Typography
        testID="GrettingName"
        type="h3"
        text={user.firstName === undefined ? ' ' : t('features.home.welcome', { name: user.firstName })}
      />
      <Typography testID="GreetingDynamicText" text={greeting} extraStyle="text-body text-black-1" />
    </View>
  )
}
