/*
 * Draws the cases of one pet as a column of cards, or nothing when none are left. Cases whose
 * appointment is a running video call are taken out first. A remaining case becomes a booked card
 * when its status is 'upcoming' and an open-case card otherwise. Where a journal id is found for
 * it, the product recommendations follow right below, with the same index.
 */
import { View } from 'react-native'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import type { ActiveAnimalCase } from '~/src/cases'
import { getOngoingAppointmentsForAnimal, isVideoCall } from '../ongoing-appointments/ongoing-appointments'
import { advisingJournalOf } from './advice'
import { BookedAnimal } from './booked-animal'
import { OpenCaseAnimal } from './open-case-animal'
import { ProductRecommendations } from './product-recommendations'

interface Props {
  animal: Animal
  /** Missing where they could not be loaded. */
  activeCases?: ActiveAnimalCase[]
}

/** What is under way for the pet. A video call that runs now is joined further up. */
export const AnimalCasesList = ({ animal, activeCases = [] }: Props) => {
  const runningCalls = getOngoingAppointmentsForAnimal(animal).filter(isVideoCall)
  // Matched by appointment id: a running call with id 5 takes out the case whose appointment has
  // id 5. Without running calls, every() is true on the empty list and all cases stay.
  const cases = activeCases.filter(({ appointment }) => runningCalls.every(({ id }) => id !== appointment.id))
  if (cases.length === 0) return null

  return (
    <View style={tw`gap-3 px-5 pb-2 pt-4`}>
      {cases.map((activeCase, index) => {
        const { animalCase, appointmentStatus } = activeCase
        const journalId = advisingJournalOf(activeCase)
        return (
          <View key={animalCase.id} style={tw`gap-3`}>
            {appointmentStatus === 'upcoming' ? (
              <BookedAnimal activeCase={activeCase} index={index} />
            ) : (
              <OpenCaseAnimal activeCase={activeCase} index={index} animalId={animal.id} />
            )}
            {journalId !== undefined && (
              <ProductRecommendations journalId={journalId} animalCase={animalCase} index={index} />
            )}
          </View>
        )
      })}
    </View>
  )
}
