import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect } from 'react'
import { useTranslation } from '~/packages/localisation'
import { createHeader } from '~/packages/navigation'
import { colors } from '~/packages/theme'

interface Props {
  hasWeightTrackingData: boolean
  /** Once it is known. */
  animalName?: string
  isOnboarding: boolean
}

/** Above the chart stands whose weight it shows. */
export const useWeightTrackerScreenHeader = ({ hasWeightTrackingData, animalName, isOnboarding }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker' })
  const navigation = useNavigation()
  const title =
    hasWeightTrackingData && animalName !== undefined && !isOnboarding ? t('page_title', { animalName }) : undefined

  useLayoutEffect(() => {
    if (title === undefined) return
    navigation.setOptions(createHeader({ title, showBackButton: true, headerBackground: colors.white[1] }))
  }, [navigation, title])
}
