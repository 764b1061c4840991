/*
 * Carries out what the owner decided in a validation dialog. The decision is read from the redux
 * state: the first flag set there picks a function from ways, and an effect runs it with the
 * stored booking. Removing the insurance takes longest: the service is asked, a notice shows, and
 * only then the booking resumes. A ref shared with stopBooking lets a caller call off that last
 * step.
 */
import { useCallback, useEffect, useEffectEvent, useRef } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { navigate, useGlobalDialog, usePause } from '~/packages/navigation'
import { wasTold, type Animal } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { resetAnimalValidation, selectAnimalValidationState, type InterruptedBooking } from './animal-validation-slice'
import { useRemoveInsuranceMutation } from './lookup-api'
import { useResumeBooking } from './use-resume-booking'
import { useValidationDialogs } from './use-validation-dialogs'
import {
  animalSelectedValidationEvent,
  sendValidationNotApprovedNoPoliciesEvent,
  ValidationCompletedResult,
  ValidationNotApprovedNoPoliciesActionEvent,
} from './validation-events'

/** So long the owner reads that the insurance was removed. */
const NOTICE_MS = 2000

/**
 * The animal in hand was read before the removal, so this copy keeps the old policy out of the
 * resumed booking. Spreading a missing insurance gives an empty object, hence policyNumber is null
 * either way.
 */
const withoutInsurance = (animal: Animal): Animal => ({
  ...animal,
  insuranceCompany: null,
  partner: null,
  insurance: { ...animal.insurance, policyNumber: null },
})

/** Does what the owner chose in a dialog for the interrupted booking. */
export const useValidationChoices = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.animal_validation' })
  const dispatch = useDispatch()
  const pause = usePause()
  const { showAlert } = useGlobalDialog()
  const { askWithoutInsurance } = useValidationDialogs()
  const [removeInsurance] = useRemoveInsuranceMutation()
  const [resume, isResuming] = useResumeBooking()

  // A ref rather than state, because a removal already under way must see what stopBooking changes
  // during its awaits.
  const isAwaited = useRef(false)
  const [removeAndBook, isRemoving] = useOneAtATime(async ({ animal, service }: InterruptedBooking) => {
    isAwaited.current = true
    const { error } = await removeInsurance({ animalId: animal.id })
    if (wasTold(error)) return
    if (error) return showAlert({ title: t('something_wrong') })
    showAlert({ title: t('insurance_removed'), closeDelayMs: NOTICE_MS })
    dispatch(resetAnimalValidation())
    await pause(NOTICE_MS)
    // Turning away during the request or the notice drops only the booking; the insurance stays
    // removed.
    if (isAwaited.current) await resume({ animal: withoutInsurance(animal), service })
  })

  // Each key names a flag in the validation state, and their order is the precedence: with both
  // moveToBooking and moveToPetProfile set, find gives moveToBooking.
  const ways = {
    withoutInsuranceDialogVisible: askWithoutInsurance,
    moveToBooking: resume,
    moveToInsuranceSelection: ({ animal }: InterruptedBooking) => {
      track(animal, 'RESELECT_INSURANCE', 'INSURANCE_SELECTION')
      navigate('SelectInsurance', { animalId: animal.id, source: 'insurance-validation' })
    },
    showRemoveInsuranceDialog: (booking: InterruptedBooking) => {
      track(booking.animal, 'REMOVE_INSURANCE', 'REMOVE_INSURANCE')
      void removeAndBook(booking)
    },
    moveToPetProfile: ({ animal: { id, name } }: InterruptedBooking) =>
      navigate('AnimalOverviewScreen', { animalId: id, name }),
  }

  const state = useSelector(selectAnimalValidationState)
  const choice = (Object.keys(ways) as (keyof typeof ways)[]).find(name => state[name])
  const followed = useRef(choice) // what was chosen before this screen opened is no wish of now
  // Reads the newest booking and functions without making them dependencies of the effect.
  const goOn = useEffectEvent((chosen: keyof typeof ways) => {
    if (state.booking) void ways[chosen](state.booking)
  })
  // Noting an undefined choice as well lets the same choice count again once its flag was cleared.
  useEffect(() => {
    if (choice && choice !== followed.current) goOn(choice)
    followed.current = choice
  }, [choice])

  return {
    resume,
    /** The booking is on its way. */
    isContinuing: isRemoving || isResuming,
    /** For whoever turns away before it begins. */
    stopBooking: useCallback(() => void (isAwaited.current = false), []),
  }
}

/**
 * Sends two events for one decision: REMOVE_INSURANCE for both arguments gives 'remove_insurance'
 * and 'validation_failed_remove_insurance'. An animal without an insurer is reported with an empty
 * partner.
 */
const track = (
  { insuranceCompany }: Animal,
  action: keyof typeof ValidationNotApprovedNoPoliciesActionEvent,
  result: keyof typeof ValidationCompletedResult,
) => {
  const partner = insuranceCompany?.name ?? ''
  sendValidationNotApprovedNoPoliciesEvent(ValidationNotApprovedNoPoliciesActionEvent[action], partner, 'insurance')
  animalSelectedValidationEvent(ValidationCompletedResult[result])
}
