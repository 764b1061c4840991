import { useDispatch } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { navigate, useGlobalDialog, VALIDATION_CONTROLLER } from '~/packages/navigation'
import { useGetUserQueryState, type Animal } from '~/packages/service-access'
import { setAnimal, useLazyGetServicesQuery, useSelectService, type Service } from '~/src/services'

/**
 * Leads on to the booking once it is settled who pays for it: of the service that the owner chose before, or else to the
 * choice of one.
 */
export const useNavigateBooking = () => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { showConfirm } = useGlobalDialog()
  const { data: user } = useGetUserQueryState()
  const [getServices] = useLazyGetServicesQuery()
  const { startBookingFlow } = useSelectService()

  return async (animal: Animal) => {
    const chosen = VALIDATION_CONTROLLER.selectedService.get() as Service | undefined
    if (chosen) {
      const started = startBookingFlow({ selectedAnimal: animal, service: chosen })
      VALIDATION_CONTROLLER.selectedService.reset()
      return started
    }

    dispatch(setAnimal(animal))
    const { data: services = [] } = await getServices({
      countryId: user?.countryId ?? 0,
      animalTypeId: animal.animalType.id,
    })
    if (services.length > 0) return navigate('MultipleServices', { services, animal })
    showConfirm({
      title: t('features.booking.no_service_available_title'),
      message: t('features.booking.no_service_available_message'),
      buttonText: t('global.ok'),
    })
  }
}
