import { Fragment } from 'react'
import { ScrollView, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { LOADING_PADDING } from '~/packages/providers'
import { featureConfigurations, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider, LoadFailed } from '~/packages/ui-kit/molecules'
import { SelectAnimalBottomSheetListItem } from './select-animal-bottom-sheet-list-item'
import { useSelectAnimalBottomSheet } from './use-select-animal-bottom-sheet'

const hasPictures = featureConfigurations.animals.petSelectorVariant !== 'pill'

/** Lists the owner's pets, of which one is chosen. */
export const SelectAnimalBottomSheet = () => {
  const { t } = useTranslation()
  const { animals, selectedAnimalId, detailsType, onListLayout, onAnimalPress, failure, reload } =
    useSelectAnimalBottomSheet()

  if (failure) return <LoadFailed testID="SelectAnimalBottomSheetRetry" failure={failure} onRetry={reload} />
  return (
    <ScrollView
      testID="SelectAnimalBottomSheetContainer"
      bounces={false}
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={tw`${COLUMN} px-5 pb-6`}
    >
      {!animals && (
        <View testID="SelectAnimalBottomSheetLoadingState" style={{ paddingTop: LOADING_PADDING }}>
          <LoadingSpinner alignment="center" />
        </View>
      )}
      {animals?.length === 0 && (
        <Typography
          type="body"
          text={t('features.booking.no_service_available_message')}
          textAlign="center"
          extraStyle="py-6 text-black-1"
        />
      )}
      {!!animals?.length && (
        <View testID="SelectAnimalBottomSheetList" onLayout={onListLayout}>
          {animals.map((animal, position) => (
            <Fragment key={animal.id}>
              {position > 0 && (
                <View style={tw`-mt-px`}>
                  <ListItemDivider marginLeftOverride={hasPictures ? 56 : 0} extraStyle="my-0" />
                </View>
              )}
              <SelectAnimalBottomSheetListItem
                animal={animal}
                isSelected={animal.id === selectedAnimalId}
                onPress={onAnimalPress}
                detailsType={detailsType}
              />
            </Fragment>
          ))}
        </View>
      )}
    </ScrollView>
  )
}
