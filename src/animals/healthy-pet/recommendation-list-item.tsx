/*
 * Turns one idea for a pet into a list row: food, an offer, an article or a service. The type
 * picks the branch that builds labels and picture, and the press handler is passed on untouched.
 * Food shows a round product picture with an optional discount, while the others lean on a badge
 * with an icon. Services without translated texts fall back to their own name and description.
 */
import type { AnimalProductRecommendations } from '~/packages/service-access'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { ListItemAction, type ListItemActionProps } from '~/packages/ui-kit/molecules'
import { SERVICE_ICONS, type Service } from '~/src/services'

/** The services that have words of their own here; others are shown with those of the service. */
const servicesWithTexts = [
  'behavior_counseling',
  'prescription_drugs',
  'nutritional_counseling',
  'free_nutrition',
  'veterinary_technician',
  'form_based_tick_prescription',
] as const

/**
 * Limited to what the row shows, so that an idea can't set the press handler or the test id.
 */
export type IdeaRow = Pick<ListItemActionProps, 'primaryLabel' | 'secondaryLabel' | 'icon' | 'image' | 'pill'>

/** The badge has the width of a picture, so that all labels begin under each other. */
export const badge = (icon: string) => ({ icon: { icon, size: 56 }, leftIconStyle: tw`pl-0 pr-5.5` })

/**
 * The type decides which of the optional fields is read: "food" uses the recommendation, "service"
 * the service, the other two neither.
 */
interface Props {
  type: 'food' | 'offer' | 'article' | 'service'
  recommendation?: AnimalProductRecommendations['cards']['food']
  service?: Service
  onPress: () => void
}

/**
 * The translation hook runs before the first return, so the order of hooks stays the same whatever
 * the type is.
 */
const useIdea = ({ type, recommendation, service }: Omit<Props, 'onPress'>): IdeaRow => {
  const { t } = useTranslation({ keyPrefix: 'features.animals.healthy_pet_recommendation_screen.options' })
  const textsOf = (option: 'food_label' | 'special_offers' | 'vet_tips' | (typeof servicesWithTexts)[number]) => ({
    primaryLabel: t(`${option}.title`),
    secondaryLabel: t(`${option}.subtitle`),
  })

  if (type === 'offer') return { ...textsOf('special_offers'), ...badge('DiscountsFill') }
  if (type === 'article') return { ...textsOf('vet_tips'), ...badge('ArticlesFill') }
  if (type === 'food') {
    // Without a recommendation the row keeps its texts, with no picture address and no pill.
    const { imageUrl, discount } = recommendation ?? {}
    return {
      ...textsOf('food_label'),
      image: { source: { uri: imageUrl }, size: 'm', containerStyle: 'overflow-hidden rounded-full' },
      pill: discount ? { text: discount, variant: 'active', size: 'small' } : undefined,
    }
  }
  // The search returns the key as one of the listed literals, which the typed translation keys
  // need. "free_nutrition" is found and gets translated texts with a badge; "deworming" isn't, so
  // its own name and description are shown without one.
  const known = servicesWithTexts.find(key => key === service?.key)
  return known
    ? { ...textsOf(known), ...badge(SERVICE_ICONS[known] ?? '') }
    : { primaryLabel: service?.name, secondaryLabel: service?.description }
}

/** One idea for a healthy pet. */
export const RecommendationListItem = ({ onPress, ...idea }: Props) => (
  <ListItemAction testID="RecommendationListItem" {...useIdea(idea)} onPress={onPress} />
)
