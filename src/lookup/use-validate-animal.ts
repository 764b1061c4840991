import { useCallback, useRef } from 'react'
import { useDispatch } from 'react-redux'
import { navigate } from '~/packages/navigation'
import { useUser, wasTold, type Animal } from '~/packages/service-access'
import type { Service } from '~/src/services'
import { bookingInterrupted, resetAnimalValidation, selectPolicy } from './animal-validation-slice'
import { hasInsurance } from './has-insurance'
import { useValidateAnimalInsuranceMutation } from './lookup-api'
import { useValidationChoices } from './use-validation-choices'
import { useValidationDialogs } from './use-validation-dialogs'
import {
  animalSelectedValidationEvent,
  sendValidationResultEvent,
  ValidationCompletedResult,
  ValidationResultEvent,
} from './validation-events'

/** As the service words it. */
const NO_VALID_POLICY = 'No valid policy found during validation'

/**
 * Asks the insurer before a pet is booked for. When it doesn't simply agree, the owner is led on from here: to a booking
 * without insurance, to another insurer or policy, or to the pet. The screen that asks must stay open meanwhile.
 */
export const useValidateAnimal = () => {
  const dispatch = useDispatch()
  const { user } = useUser()
  const { showConnectError, showNoValidPolicy, showValidationError } = useValidationDialogs()
  const [validate, { isLoading }] = useValidateAnimalInsuranceMutation()
  const question = useRef<ReturnType<typeof validate>>(null)
  const { resume, isContinuing, stopBooking } = useValidationChoices()

  /**
   * Tells whether the booking may go on at once. Otherwise the owner has been asked how to go on, or has turned away
   * before the insurer answered.
   */
  const validateAnimalInsurance = async (animal: Animal, service?: Service) => {
    if (!hasInsurance(animal, user.countryId)) return true
    dispatch(bookingInterrupted({ animal, service }))
    const partner = animal.insuranceCompany?.name ?? ''
    const asked = validate({ animalId: animal.id })
    question.current = asked
    const { data: answer, error } = await asked
    if (question.current !== asked) return false
    question.current = null
    if (wasTold(error)) return false

    if (!answer) {
      sendValidationResultEvent(ValidationResultEvent.CONNECT_ERROR, partner, 'insurance')
      animalSelectedValidationEvent(ValidationCompletedResult.CONNECT_ERROR)
      showConnectError()
      return false
    }
    if (answer.approved) {
      sendValidationResultEvent(ValidationResultEvent.APPROVED, partner, 'insurance')
      animalSelectedValidationEvent(ValidationCompletedResult.SUCCESS)
      dispatch(resetAnimalValidation())
      return true
    }
    sendValidationResultEvent(ValidationResultEvent.NOT_APPROVED, partner, 'insurance')
    const { policies, partnerId, message } = answer
    const hasPolicies = Array.isArray(policies)
    if (hasPolicies && partnerId) {
      dispatch(selectPolicy())
      navigate('AnimalSelection', { animalId: animal.id, partnerId, animals: policies, fromValidation: true })
    } else if (!hasPolicies && message === NO_VALID_POLICY) showNoValidPolicy()
    else showValidationError()
    return false
  }

  /** For whoever turns to another pet or screen: no late answer leads them back. */
  const stopWaiting = useCallback(() => {
    stopBooking()
    if (!question.current) return
    question.current.abort()
    question.current = null
    dispatch(resetAnimalValidation())
  }, [dispatch, stopBooking])

  return {
    validateAnimalInsurance,
    stopWaiting,
    navigateBookingIfPetHasValidInsurance: async (animal?: Animal) => {
      if (animal && (await validateAnimalInsurance(animal))) await resume({ animal })
    },
    isValidationLoading: isLoading,
    /** What the owner chose is under way: nothing else should be booked meanwhile. */
    isContinuing,
    resetValidateAnimalInsurance: () => void dispatch(resetAnimalValidation()),
  }
}
