/*
 * Turns an upcoming case into a CaseCard with a pill, the time, the vet and a note that names the
 * pet. Without a booking the facts stay empty, and the card still stands with its title and note.
 * A press is reported to analytics first and then starts the case details chain.
 */
import { handleEventTracker } from '~/packages/analytics'
import { formatToStringDate, useTranslation } from '~/packages/localisation'
import { useStartNavigationChain } from '~/packages/navigation'
import { CaseDetailsChain, type ActiveAnimalCase } from '~/src/cases'
import { CaseCard } from './case-card'

interface Props {
  activeCase: ActiveAnimalCase
  /** The place in the list. */
  index: number
}

/** A consultation still to come: when, with whom, and what to have at hand. */
export const BookedAnimal = ({ activeCase: { animalCase, appointment }, index }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.home' })
  const { startChain } = useStartNavigationChain()
  // The chain in open needs a case id. The case's own id steps in when the appointment has caseId
  // undefined.
  const { booking, caseId = animalCase.id } = appointment

  const open = () => {
    handleEventTracker('appointment_card_click', {
      state: 'upcoming appointment',
      appointment_id: String(appointment.id),
      appointment_start_time: booking?.dateTime,
    })
    // The handler doesn't wait for the chain; void marks the promise as dropped on purpose.
    void startChain(CaseDetailsChain({ type: 'animal-case', caseId }))
  }

  return (
    <CaseCard
      testID="BookedAnimal"
      index={index}
      title={animalCase.displayName}
      subtitle={t('booked_service_secondary_label')}
      pill={{ text: t('vet_booked'), variant: 'active', size: 'small', testID: 'BookedAnimalPill' }}
      facts={
        booking
          ? [
              { label: t('when'), value: formatToStringDate(booking.dateTime) },
              { label: t('with'), value: booking.veterinary.displayName },
            ]
          : []
      }
      note={t('book_info', { pet: animalCase.animalName })}
      onPress={open}
    />
  )
}
