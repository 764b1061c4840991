import { useEffect, useEffectEvent, useState, type RefObject } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { navigate, useGlobalDialog, useLater } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { resetAnimalValidation, selectAnimalValidationState } from './animal-validation-slice'
import { useRemoveInsuranceMutation } from './lookup-api'
import { useValidationDialogs } from './use-validation-dialogs'
import {
  animalSelectedValidationEvent,
  sendValidationNotApprovedNoPoliciesEvent,
  ValidationCompletedResult,
  ValidationNotApprovedNoPoliciesActionEvent,
} from './validation-events'

/** So long the owner reads that the insurance was removed. */
const NOTICE_MS = 2000

const withoutInsurance = (animal: Animal): Animal => ({
  ...animal,
  insuranceCompany: null,
  partner: null,
  insurance: { ...animal.insurance, policyNumber: null },
})

/** Does what the owner chose in a dialog for the pet that was checked last. Tells whether a booking is on its way. */
export const useValidationChoices = (
  checkedAnimal: RefObject<Animal | null>,
  navigateBooking: (animal: Animal) => Promise<void>,
) => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.animal_validation' })
  const dispatch = useDispatch()
  const later = useLater()
  const { showAlert } = useGlobalDialog()
  const { askWithoutInsurance } = useValidationDialogs()
  const [removeInsurance] = useRemoveInsuranceMutation()
  const [isContinuing, setIsContinuing] = useState(false)

  const book = async (animal: Animal) => {
    setIsContinuing(true)
    await navigateBooking(animal).finally(() => setIsContinuing(false))
  }

  const removeAndBook = async (animal: Animal) => {
    setIsContinuing(true)
    const { error } = await removeInsurance({ animalId: animal.id })
    if (error) {
      setIsContinuing(false)
      return showAlert({ title: t('something_wrong') })
    }
    showAlert({ title: t('insurance_removed'), closeDelayMs: NOTICE_MS })
    later(NOTICE_MS, () => void book(withoutInsurance(animal)))
    dispatch(resetAnimalValidation())
  }

  const ways = {
    withoutInsuranceDialogVisible: askWithoutInsurance,
    moveToBooking: (animal: Animal) => {
      void book(animal)
      dispatch(resetAnimalValidation())
    },
    moveToInsuranceSelection: (animal: Animal) => {
      track(animal, 'RESELECT_INSURANCE', 'INSURANCE_SELECTION')
      navigate('SelectInsurance', { animalId: animal.id, source: 'insurance-validation' })
    },
    showRemoveInsuranceDialog: (animal: Animal) => {
      track(animal, 'REMOVE_INSURANCE', 'REMOVE_INSURANCE')
      void removeAndBook(animal)
    },
    moveToPetProfile: ({ id, name }: Animal) => navigate('AnimalOverviewScreen', { animalId: id, name }),
  }

  const state = useSelector(selectAnimalValidationState)
  const choice = (Object.keys(ways) as (keyof typeof ways)[]).find(name => state[name])
  const goOn = useEffectEvent((chosen: keyof typeof ways) => {
    if (checkedAnimal.current) ways[chosen](checkedAnimal.current)
  })
  useEffect(() => {
    if (choice) goOn(choice)
  }, [choice])

  return isContinuing
}

const track = (
  { insuranceCompany }: Animal,
  action: keyof typeof ValidationNotApprovedNoPoliciesActionEvent,
  result: keyof typeof ValidationCompletedResult,
) => {
  const partner = insuranceCompany?.name ?? ''
  sendValidationNotApprovedNoPoliciesEvent(ValidationNotApprovedNoPoliciesActionEvent[action], partner, 'insurance')
  animalSelectedValidationEvent(ValidationCompletedResult[result])
}
