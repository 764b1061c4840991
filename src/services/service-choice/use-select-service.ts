/*
 * Creates an appointment for a chosen pet and service, reports the choice to analytics, and
 * prepares the questions that come before the booking. `startBookingFlow` runs the whole path: it
 * stores the pet, creates the appointment and hands it to `prepareJourney`. The two halves are
 * returned as well, for callers that create the appointment earlier than they start the questions.
 * Those callers handle errors themselves, whereas `startBookingFlow` catches them, shows the
 * failure and sets `hasFailed`.
 */
import { useCallback, useState } from 'react'
import { useDispatch } from 'react-redux'
import { appId, appVersion, deviceOS, handleEventTracker } from '~/packages/analytics'
import { Sentry } from '~/packages/monitoring'
import { useGlobalDialog } from '~/packages/navigation'
import { useCountry, useCreateAppointmentMutation, type Animal } from '~/packages/service-access'
import { useTriageJourney } from '../journey/use-triage-journey'
import type { Service } from '../service'
import { useLazyGetServicePriceQuery } from '../services-api'
import { useLazyCheckTriageJourneyQuery } from '../triage-api'
import { setAnimal, type PendingAppointment } from '../triage-slice'

interface Choice {
  selectedAnimal: Animal
  service: Service
}

/** Turns the choice of a pet and a service into an appointment and the questions that lead to its booking. */
export const useSelectService = () => {
  const dispatch = useDispatch()
  // Until a country is known, the price is asked for with country 0.
  const { selectedCountryId = 0 } = useCountry()
  const { showRequestFailure } = useGlobalDialog()
  const { prepareJourney, isLoading: isJourneyLoading } = useTriageJourney()
  const [createAppointment, { isLoading: isCreating }] = useCreateAppointmentMutation()
  const [getPrice] = useLazyGetServicePriceQuery()
  const [checkJourney] = useLazyCheckTriageJourneyQuery()
  const [hasFailed, setHasFailed] = useState(false)

  const sendServiceEvents = useCallback(
    async (appointmentId: number, { selectedAnimal, service }: Choice) => {
      const common = { insurance_partner: selectedAnimal.insuranceCompany?.name, follow_up: false }
      // Started before the price is awaited, so that both requests run side by side. Its result is
      // read only after the first event has gone out.
      const checking = checkJourney({ appointmentId })
      const price = await getPrice({ animal: selectedAnimal.id, service: service.id, country: selectedCountryId })
      const amount = price.data?.amount
      // An amount of 0 is still sent, because only undefined leaves the field out.
      handleEventTracker('service_type_select', {
        ...common,
        service_type: service.key,
        ...(amount !== undefined && { price: amount }),
      })

      const journey = await checking
      // A lazy query trigger resolves even when its request fails, so the error is read from the
      // result and not caught. Without an answer `booking_flow` is unknown, and the second event
      // is not sent.
      if (journey.isError) {
        const { error } = journey
        Sentry.captureMessage('useLazyCheckTriageJourneyQuery Failed!', { level: 'error', extra: { error } })
        return
      }
      handleEventTracker('book_consultation_click', {
        ...common,
        pet_type: selectedAnimal.animalType.key,
        booking_flow: journey.data ? 'triage' : 'standard',
      })
    },
    [getPrice, checkJourney, selectedCountryId],
  )

  const createAppointmentAndSendServiceEvents = useCallback(
    async (choice: Choice) => {
      try {
        // `unwrap` turns a failed mutation into a throw; without it the catch below would not see
        // the failure.
        const appointment = await createAppointment({
          serviceId: choice.service.id,
          animalId: choice.selectedAnimal.id,
          device: deviceOS,
          funnel: appId,
          version: appVersion,
        }).unwrap()
        void sendServiceEvents(appointment.id, choice) // no booking waits for what only they need
        return appointment
      } catch (error) {
        Sentry.captureMessage('[useSelectService] createAppointmentAndSendServiceEvents Failed!', {
          level: 'error',
          extra: { error },
        })
        // Thrown on, so that the caller learns there is no appointment to go on with.
        throw error
      }
    },
    [createAppointment, sendServiceEvents],
  )

  /** Fails when the questions can't be had. */
  const startBookingFlowFromServiceDetails = ({
    appointment,
    service,
    selectedAnimal,
  }: Choice & { appointment: PendingAppointment }) => prepareJourney(appointment, service, selectedAnimal)

  const startBookingFlow = async (choice: Choice) => {
    setHasFailed(false)
    dispatch(setAnimal(choice.selectedAnimal))
    let appointment: PendingAppointment
    try {
      appointment = await createAppointmentAndSendServiceEvents(choice)
    } catch (error) {
      setHasFailed(true)
      showRequestFailure(error)
      Sentry.captureMessage('[useSelectService] startBookingFlow Failed!', { level: 'error', extra: { error } })
      return
    }
    // By now the appointment exists, and a failure here does not take it back. Calling
    // `startBookingFlow` again asks for another one.
    try {
      await startBookingFlowFromServiceDetails({ appointment, ...choice })
    } catch (error) {
      setHasFailed(true)
      showRequestFailure(error)
    }
  }

  // Named here: inferred, its type would lead in a circle through the screens that a journey opens.
  const isLoading: boolean = isCreating || isJourneyLoading
  return {
    createAppointmentAndSendServiceEvents,
    startBookingFlow,
    startBookingFlowFromServiceDetails,
    isLoading,
    /** The last booking could not be started, and the owner was told. */
    hasFailed,
  }
}
