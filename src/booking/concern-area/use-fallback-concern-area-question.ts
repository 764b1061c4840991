import { useDispatch, useSelector } from 'react-redux'
import { navigate, useIsHere, useIsOpen } from '~/packages/navigation'
import { getAppointment, setService, useLazyGetSingleServiceQuery } from '~/src/services'
import { setFallbackConcernArea, type FallbackConcernArea } from '../booking-slice'
import { useGetQuestionsQuery, useUpdateAnswerMutation } from './fallback-concern-area-api'

/** Asks what the pet needs help with. The answer decides which service is booked. */
export const useFallbackConcernAreaQuestion = () => {
  const dispatch = useDispatch()
  const { id: appointmentId } = useSelector(getAppointment)
  const isOpen = useIsOpen()
  const isHere = useIsHere()
  const questions = useGetQuestionsQuery(undefined, { refetchOnMountOrArgChange: true })
  const [getService, service] = useLazyGetSingleServiceQuery()
  const [updateAnswer, answer] = useUpdateAnswerMutation()
  const question = questions.data?.questions[0]

  const submitAnswer = async (questionKey: string, area: FallbackConcernArea) => {
    const { data: chosen, isError } = await getService(area.serviceId)
    if (isError) return true
    // Until the service knows the answer it would book another service than the one that is shown.
    const answered =
      appointmentId && (await updateAnswer({ appointmentId, answer_key: area.key, question_key: questionKey }))
    if ((answered && answered.error) || !isOpen()) return true
    dispatch(setFallbackConcernArea({ ...area, appointmentId }))
    if (!appointmentId || !chosen) return true
    dispatch(setService(chosen))
    if (isHere()) navigate('CaseInformation')
    return true
  }

  return {
    question: { text: question?.text ?? '', key: question?.key ?? '' },
    options: question?.answers ?? [],
    isLoading: questions.isLoading || (questions.isFetching && !question) || service.isFetching || answer.isLoading,
    isError: questions.isError || service.isError || answer.isError,
    error: questions.error ?? service.error ?? answer.error,
    reload: questions.refetch,
    submitAnswer,
  }
}
