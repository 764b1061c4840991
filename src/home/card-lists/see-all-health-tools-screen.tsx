/*
 * Joins two loads, the pet and the tools offered to it, into one list. A spinner shows while
 * either is missing, and a retry view when one has failed. Once both are there, the tools are
 * normalised and each entry gets the pet, the colour variant and the mark for the divider. The
 * header title follows the pet's name as soon as it is known.
 */
import { useNavigation, useRoute } from '@react-navigation/native'
import { useLayoutEffect, useMemo } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { createHeaderTitle, useCheckDeeplinkAuth, type ScreenRoute } from '~/packages/navigation'
import { useGetAnimalQuery, type Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { SectionFlashList } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider, LoadFailed } from '~/packages/ui-kit/molecules'
import {
  CustomHealthToolCard,
  normalizeHealthTools,
  useOfferedHealthTools,
  type NormalizedHealthTool,
} from '~/src/pet-health-tools'

interface Entry extends NormalizedHealthTool {
  animal: Animal
  variant: 'dark' | 'white'
  /** Below it stand the tools that were never used. */
  isLastPerformed: boolean
}

/**
 * What remains in look, such as animal and variant, goes on to the card as props; isLastPerformed
 * is taken out because only the row uses it.
 */
const HealthToolRow = ({ item: { tool, isLastPerformed, ...look }, index }: { item: Entry; index: number }) => (
  <View style={tw`px-4`}>
    <CustomHealthToolCard card={tool} index={index} closeBtnType="close" goBackOnFinish {...look} />
    {isLastPerformed && <ListItemDivider marginLeftOverride={-16} marginRightOverride={-16} extraStyle="mb-4 mt-0" />}
  </View>
)

/** All health tools of a pet: first those with a result, then those that were never used. */
export const SeeAllHealthToolsScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  const navigation = useNavigation()
  const { params } = useRoute<ScreenRoute<'SeeAllHealthToolsScreen'>>()
  const pet = useGetAnimalQuery(params.animalId)
  const animal = pet.currentData
  // The rest object keeps the loading state, the failure and reload of the tools, apart from those
  // of the pet.
  const { healthTools, ...tools } = useOfferedHealthTools(params.animalId)

  useCheckDeeplinkAuth()

  const petName = animal?.name
  // A layout effect sets the title before the screen is painted. Until the name is there the title
  // is empty rather than a sentence with a gap.
  useLayoutEffect(() => {
    const title = petName ? t('all_health_assessments_screen.title', { petName }) : ''
    navigation.setOptions({ headerTitle: createHeaderTitle(title) })
  }, [navigation, petName, t])

  // Asks again only for what is missing, so a pet that has loaded isn't fetched anew because its
  // tools failed.
  const reload = () => {
    if (!animal) void pet.refetch()
    if (tools.hasFailed) void tools.reload()
  }

  const entries = useMemo(() => {
    if (!animal) return []
    const { normalizedHealthTools, lastPerformedToolIndex, ...has } = normalizeHealthTools(healthTools)
    return normalizedHealthTools.map((entry, index): Entry => ({
      ...entry,
      animal,
      variant: has.hasPerformedTools ? 'dark' : 'white',
      isLastPerformed: has.hasNotPerformedTools && index === lastPerformedToolIndex,
    }))
  }, [animal, healthTools])

  // A pet that is already there stays on screen during a refetch. After a failure there is none,
  // so a retry brings the spinner back.
  if (tools.isLoading || (pet.isFetching && !animal)) return <LoadingSpinner fullScreen withFadeAnimation />
  if (tools.hasFailed || !animal)
    return <LoadFailed testID="SeeAllHealthToolsRetry" failure={pet.error ?? tools.failure} onRetry={reload} />
  return (
    <View testID="SeeAllHealthToolsScreen" style={tw`flex-1 justify-center bg-main`}>
      {entries.length === 0 ? (
        <Typography text={t('animal_health_assessments_screen.not_available')} textAlign="center" extraStyle="px-6" />
      ) : (
        <SectionFlashList
          testID="SeeAllHealthToolsScreenFlatList"
          data={entries}
          ListItemComponent={HealthToolRow}
          ListDivider={<></>}
          contentContainerStyle="py-4"
          flashListProps={{ keyExtractor: entry => (entry as Entry).tool.tool }}
        />
      )}
    </View>
  )
}
