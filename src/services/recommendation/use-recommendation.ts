import { useRoute } from '@react-navigation/native'
import { useDispatch, useSelector } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { navigate, useBackKey, useGlobalDialog, type ScreenRoute } from '~/packages/navigation'
import { wasTold } from '~/packages/service-access'
import { featureConfigurations } from '~/packages/theme'
import { bookingStepFor } from '../booking-step-for'
import { triageRecommendationContinueClickEvent } from '../journey/triage-events'
import { useTriageJourney } from '../journey/use-triage-journey'
import { useGetSingleServiceQuery } from '../services-api'
import { useUpdateAppointmentServiceIdMutation } from '../triage-api'
import { getAppointment, setService } from '../triage-slice'
import { useRecommendationScreenLoading } from './use-recommendation-screen-loading'

/** The questions are over: going back to one of them would part this screen from what the service knows. */
const stay = () => {}

/** The service that the journey recommends, and the ways on from it. */
export const useRecommendation = () => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { showAlert } = useGlobalDialog()
  const { key, cta, recommendation } = useRoute<ScreenRoute<'RecommendationScreen'>>().params
  const serviceId = Number(recommendation.serviceId)
  const { data: service, isFetching, refetch } = useGetSingleServiceQuery(serviceId)
  const { id: appointmentId } = useSelector(getAppointment)
  const [updateServiceId, { isLoading: isUpdating }] = useUpdateAppointmentServiceIdMutation()
  const { cancel, isError, isLoading } = useTriageJourney()
  const { isScreenLoading } = useRecommendationScreenLoading({ isTriageJourneyLoading: isLoading })
  useBackKey(stay)

  const tellUnreachable = () =>
    showAlert({
      title: t('global.error.server_unreachable_title'),
      message: t('global.error.server_unreachable_caption'),
    })

  const goOn = async () => {
    if (!service) {
      if (!isFetching) void refetch()
      return tellUnreachable()
    }
    dispatch(setService(service))
    const { error } = await updateServiceId({ appointmentId, serviceId })
    if (error && !wasTold(error)) tellUnreachable()
    triageRecommendationContinueClickEvent()
    navigate(bookingStepFor(service, featureConfigurations.appointments.queueEnabled))
  }

  return {
    title: key,
    text: cta?.description,
    buttonText: cta?.buttonText,
    isScreenLoading,
    isServiceLoading: isFetching && !service,
    isUpdating,
    isError,
    goOn,
    close: cancel,
  }
}
