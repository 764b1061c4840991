/*
 * Shows the chosen breeds as pills in a row that wraps. It keeps no state of its own: a press on a
 * cross hands the slug to onBreedRemove, and the pill goes once the parent passes a list without
 * it.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { AnimalBreed } from '~/packages/service-access'
import { colors, tw } from '~/packages/theme'
import { Fade, Pill } from '~/packages/ui-kit/atoms'

interface Props {
  selectedBreeds: AnimalBreed[]
  /**
   * Breeds are told apart by slug alone, which is also the key of each pill, so two entries must
   * not share one.
   */
  onBreedRemove: (slug: string) => void
  containerStyle?: string
  testID?: string
}

/** The chosen breeds, each with a cross that takes it away. */
export const SelectedBreedsList = ({
  selectedBreeds,
  onBreedRemove,
  containerStyle = '',
  testID = 'SelectedBreedsList',
}: Props) => {
  const { t } = useTranslation()
  return (
    <View testID={testID} style={tw`flex-row flex-wrap gap-2 ${containerStyle}`}>
      {selectedBreeds.map(({ name, slug }) => (
        <Fade key={slug} testID={`SelectedBreedsListItem-${name}-${slug}`} style={tw`max-w-full`}>
          <Pill
            testID={`SelectedBreedPill-${slug}`}
            text={name}
            variant="active"
            rightIcon={{
              icon: 'CancelIcon',
              size: 20,
              fill: colors.white[1],
              testID: `SelectedBreedsListItemCloseIcon-${name}-${slug}`,
              accessibilityLabel: `${t('global.remove')}: ${name}`,
              handlePress: () => onBreedRemove(slug),
            }}
          />
        </Fade>
      ))}
    </View>
  )
}
