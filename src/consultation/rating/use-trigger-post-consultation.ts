import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { navigate } from '~/packages/navigation'
import { useGetShowPostConsultationQuery, useLazyGetShowPostConsultationQuery } from '../video-meeting-api'
import { noteAskedToRate } from './asked-ratings'

interface Options {
  appointmentId?: number
  openOnMount?: boolean
  /** After a call, whose room has closed before the service answers. Elsewhere who has gone on is left alone. */
  followsOwner?: boolean
}

/** Asks the owner how the consultation was, if the service says that it is time. */
export const useTriggerPostConsultation = ({ appointmentId, openOnMount = false, followsOwner = false }: Options) => {
  const navigation = useNavigation()
  const { currentData } = useGetShowPostConsultationQuery(appointmentId ?? 0, {
    skip: !appointmentId,
    refetchOnMountOrArgChange: true,
  })
  const [ask] = useLazyGetShowPostConsultationQuery()

  const openPostConsultation = async () => {
    if (!appointmentId) return
    const { data, isSuccess } = await ask(appointmentId) // after a failure the data is what the service said before
    if (!isSuccess || !data.shouldShowRatingModal) return
    if (!followsOwner && !navigation.isFocused()) return
    noteAskedToRate(appointmentId)
    navigate('BottomSheet', {
      initialRouteName: 'PostConsultationFeedbackRating',
      snapPoints: ['70%', '100%'],
      appointmentId,
      petType: data.animal.animalType.name,
      insurancePartner: data.insurance?.name,
      serviceType: data.service.name,
      csatScore: null,
    })
  }

  const openAtOnce = useEffectEvent(() => {
    if (openOnMount) void openPostConsultation()
  })
  useEffect(() => openAtOnce(), [])

  return { openPostConsultation, shouldShowRatingModal: currentData?.shouldShowRatingModal }
}
