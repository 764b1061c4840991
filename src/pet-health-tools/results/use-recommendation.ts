import { useDispatch } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import type { HealthToolKey } from '~/packages/constants'
import { Sentry } from '~/packages/monitoring'
import { navigate, useInAppBrowser } from '~/packages/navigation'
import type { Animal } from '~/packages/service-access'
import { setAnimal } from '~/src/services'
import { useNavigateToAnimalWeight } from '../use-navigate-to-animal-weight'
import type { RecommendationOption } from './result-card'

/** Does what a recommendation says. The result stays open below. */
export const useRecommendation = (animal: Animal, tool: HealthToolKey) => {
  const dispatch = useDispatch()
  const { openLink } = useInAppBrowser()
  const { navigateToAnimalWeight } = useNavigateToAnimalWeight()

  return (option: RecommendationOption) => {
    const { key, action } = option
    handleEventTracker('health_tool_recommendation_click', { recommendation: key, health_tool: tool })
    switch (action.type) {
      case 'book-vet-service':
        dispatch(setAnimal(animal))
        return navigate('ServiceDetailsScreen', { serviceId: action.serviceId })
      case 'record-weight':
        return navigateToAnimalWeight({ animalId: animal.id, goBackOnSave: true })
      case 'open-device-browser':
        return void openLink(action.link, undefined, true).catch(Sentry.captureException)
      case 'open-in-app-browser':
        return void openLink(action.link)
      default:
        Sentry.captureException('Unknown action type on pet health tools recommendations', { extra: { option } })
    }
  }
}
