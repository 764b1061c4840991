/*
 * Draws one pet of the list as a card, in a form set by the configuration. The form with an image
 * combines name, age and breed with a picture and a pill for open tasks; the form with text has
 * the labels alone. Both share the same labels and press handler, so a change there affects both.
 */
import i18n, { t } from '~/packages/localisation'
import { getSpeciesIconProps, type Species } from '~/packages/service-access'
import { colors, featureConfigurations, tw } from '~/packages/theme'
import { Pill } from '~/packages/ui-kit/atoms'
import { ListItemAction } from '~/packages/ui-kit/molecules'
import { AnimalListItemBackground } from './animal-list-item-background'

/**
 * Read once when the module loads. The form of the row is chosen then too, so a later change of
 * the configuration has no effect.
 */
const { animalListItemType, petIllustrationFallbackIcon, petSelectorVariant } = featureConfigurations.animals

interface Props {
  name: string
  age: string
  race?: string | null
  species: Species
  photo?: string
  /** Health checks that are due. */
  pendingAssessments?: number
  incompleteAnimal?: boolean
  onPress: () => void
  testID: string
}

/** What calls for the owner's attention. */
export const getAnimalListItemPillProps = (tasks: number, incompleteAnimal: boolean) => {
  // Due checks come before an incomplete profile. Three tasks give the text with the number 3 and
  // one task its own text, even if the profile is incomplete; the profile is mentioned at zero
  // tasks. With nothing to say the result is false, and there is no pill.
  const text =
    tasks > 1
      ? i18n.t('features.animals.open_tasks', { tasks })
      : tasks === 1
        ? t('features.animals.assessment_pending')
        : incompleteAnimal && t('features.animals.complete_profile')
  return text ? ({ text, variant: 'active', size: 'small' } as const) : undefined
}

/**
 * The "icon" variant ignores a photo. The "photo" variant without one falls through to the
 * illustration, as does any other variant.
 */
const pictureOf = ({ photo, species }: Props) => {
  if (petSelectorVariant === 'icon') return { icon: getSpeciesIconProps(species) || undefined }
  if (petSelectorVariant === 'photo' && photo) return { image: { source: { uri: photo }, size: 'm' } as const }
  return {
    icon: { icon: petIllustrationFallbackIcon, size: 24, fill: colors.accent },
    leftIconStyle: tw`mr-5.5 w-14 items-center pl-0 pr-0`, // as wide as a photo: the names stand under each other
  }
}

/**
 * The trim covers a missing part: "7 yr." without a breed has no blank at its end, and a breed
 * without an age none at its start.
 */
const textsOf = ({ name, age, race, onPress, testID }: Props) => ({
  primaryLabel: name,
  secondaryLabel: `${age} ${race ?? ''}`.trim(),
  listItemParentResponsibleForYPadding: true,
  onPress,
  testID,
})

/**
 * Missing values count as no tasks and a complete profile, so the pill is opt-in.
 */
const AnimalListItemImage = (props: Props) => {
  const pill = getAnimalListItemPillProps(props.pendingAssessments ?? 0, props.incompleteAnimal ?? false)
  return (
    <AnimalListItemBackground>
      <ListItemAction {...textsOf(props)} {...pictureOf(props)} childrenPosition="middle">
        {pill && <Pill {...pill} containerStyle="mt-2" />}
      </ListItemAction>
    </AnimalListItemBackground>
  )
}

/**
 * Leaves out photo, species, tasks and the state of the profile, although they are passed to it.
 */
const AnimalListItemText = (props: Props) => (
  <AnimalListItemBackground>
    <ListItemAction {...textsOf(props)} />
  </AnimalListItemBackground>
)

/** One pet of the list. */
export const AnimalListItem = { 'text-and-image': AnimalListItemImage, text: AnimalListItemText }[animalListItemType]
