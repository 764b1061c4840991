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

interface Outcome {
  appointment?: PendingAppointment
  /** Why there is none. */
  error?: unknown
}

/** Keeps an appointment ready for the pet and the service that are shown, so that a booking begins at once. */
export const usePreparedAppointment = ({ pet, service, isSignedIn, create }: Wanted) => {
  const { selectedCountryId } = useCountry()
  const purpose = isSignedIn && service && pet.id ? `${pet.id} ${service.id} ${selectedCountryId}` : undefined
  const [outcome, setOutcome] = useState<Outcome & { purpose?: string }>({})

  const prepare = useCallback(async (): Promise<Outcome> => {
    if (!service) return {}
    return create({ selectedAnimal: pet, service }).then(
      appointment => ({ appointment }),
      (error: unknown) => ({ error }),
    )
  }, [create, pet, service])

  const latestPrepare = useRef(prepare)
  useEffect(() => {
    latestPrepare.current = prepare
  })

  useEffect(() => {
    if (!purpose) return
    let isWanted = true
    void latestPrepare.current().then(prepared => isWanted && setOutcome({ purpose, ...prepared }))
    return () => {
      isWanted = false
    }
  }, [purpose])

  const isDone = purpose !== undefined && outcome.purpose === purpose
  const getAppointment = async (): Promise<Outcome> => {
    if (isDone && outcome.appointment) return outcome
    const prepared = await prepare()
    setOutcome({ purpose, ...prepared })
    return prepared
  }

  return {
    /** The appointment is there, or could not be made and can be asked for again. */
    isDone,
    getAppointment,
  }
}
