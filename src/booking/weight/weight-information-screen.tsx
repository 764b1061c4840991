import { Keyboard } from 'react-native'
import { useSelector } from 'react-redux'
import { navigate, useGlobalDialog, useIsHere, useIsOpen } from '~/packages/navigation'
import { isRefused, useUpdateAnimalMutation } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'
import { getAnimal, getAppointment } from '~/src/services'
import { useUpdateAppointmentMutation } from '../booking-api'
import { useLeadOnIfBooked } from '../use-lead-on-if-booked'
import { WeightForm } from './weight-form'

/** Medicine needs no story, but a weight. */
export const WeightInformationScreen = () => {
  const isOpen = useIsOpen()
  const isHere = useIsHere()
  const { showRequestFailure } = useGlobalDialog()
  const leadOnIfBooked = useLeadOnIfBooked()
  const animal = useSelector(getAnimal)
  const { id: appointmentId, weightInGrams: saidBefore } = useSelector(getAppointment)
  const [updateAppointment] = useUpdateAppointmentMutation()
  const [updateAnimal] = useUpdateAnimalMutation()

  const [goOn, isSaving] = useOneAtATime(async (weightInGrams: number) => {
    Keyboard.dismiss()
    if (!appointmentId) return
    const saving = updateAppointment({ appointmentId, weightInGrams })
    void updateAnimal({ id: animal.id, params: { weightInGrams } }) // the booking doesn't wait for the pet's profile
    const { error } = await saving
    if (!isOpen()) return
    if (!error) {
      if (isHere()) navigate('SelectSlot')
    } else if (!isRefused(error) || !(await leadOnIfBooked())) showRequestFailure(error)
  })

  return (
    <WeightForm
      animal={animal}
      weight={saidBefore || animal.weightInGrams}
      isSaving={isSaving}
      onSubmit={weightInGrams => void goOn(weightInGrams)}
    />
  )
}
