import { useEffect, useState } from 'react'
import { useLazyGetProductRecommendationsQuery, type ActiveAnimalCase } from '~/src/cases'

/** The journal in which the vet may have recommended products, once there is one. */
export const advisingJournalOf = ({ appointment, appointmentStatus }: ActiveAnimalCase) =>
  appointmentStatus === 'journalCompleted' || appointmentStatus === 'followUp' ? appointment.journal?.id : undefined

/** The products stand among a pet's cases. So they come together with them, and push nothing down. */
export const useIsAdviceToCome = (animalId: number, activeCases?: ActiveAnimalCase[]) => {
  const [ask] = useLazyGetProductRecommendationsQuery()
  const [readPets, setReadPets] = useState<number[]>([])
  const journals = activeCases?.flatMap(activeCase => advisingJournalOf(activeCase) ?? []).join()

  useEffect(() => {
    if (journals === undefined) return
    const ids = journals.split(',').filter(Boolean).map(Number)
    const requests = ids.map(id => ask(id, true))
    void Promise.all(requests).then(() => setReadPets(pets => [...pets, animalId]))
  }, [animalId, journals, ask])

  return !!journals && !readPets.includes(animalId)
}
