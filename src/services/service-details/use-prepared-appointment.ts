import { useCallback, useEffect, useRef, useState } from 'react'
import { useCountry, type Animal } from '~/packages/service-access'
import type { useSelectService } from '../service-choice/use-select-service'
import type { Service } from '../service'
import type { PendingAppointment } from '../triage-slice'

interface Wanted {
  pet: Animal
  service?: Service
  isSignedIn: boolean
  create: ReturnType<typeof useSelectService>['createAppointmentAndSendServiceEvents']
}

/** Keeps an appointment ready for the pet and the service that are shown, so that a booking begins at once. */
export const usePreparedAppointment = ({ pet, service, isSignedIn, create }: Wanted) => {
  const { selectedCountryId } = useCountry()
  const purpose = isSignedIn && service && pet.id ? `${pet.id} ${service.id} ${selectedCountryId}` : undefined
  const [outcome, setOutcome] = useState<{ purpose?: string; appointment?: PendingAppointment }>({})

  const prepare = useCallback(async () => {
    if (!service) return undefined
    const appointment = await create({ selectedAnimal: pet, service }).catch(() => undefined)
    return appointment
  }, [create, pet, service])

  const latestPrepare = useRef(prepare)
  useEffect(() => {
    latestPrepare.current = prepare
  })

  useEffect(() => {
    if (!purpose) return
    let isWanted = true
    void latestPrepare.current().then(appointment => isWanted && setOutcome({ purpose, appointment }))
    return () => {
      isWanted = false
    }
  }, [purpose])

  const isDone = purpose !== undefined && outcome.purpose === purpose
  const getAppointment = async () => {
    if (isDone && outcome.appointment) return outcome.appointment
    const appointment = await prepare()
    setOutcome({ purpose, appointment })
    return appointment
  }

  return {
    /** The appointment is there, or could not be made and can be asked for again. */
    isDone,
    getAppointment,
  }
}
