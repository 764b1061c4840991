import { useState } from 'react'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import type { AnimalType } from '~/packages/service-access'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { TipsDialog } from './tips-dialog'

/** Leads to the tips, for pets that one can lift. */
export const WeighingTips = ({ animalType }: { animalType: Pick<AnimalType, 'key' | 'name'> }) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health.weight_tracker.tips' })
  const [isVisible, setIsVisible] = useState(false)
  if (animalType.key !== 'dog' && animalType.key !== 'cat') return null

  return (
    <>
      <Touchable
        testID="WeighingTips"
        accessibilityRole="button"
        style={tw`min-h-11 flex-row items-center justify-center gap-2`}
        onPress={() => {
          handleEventTracker('health_tool_weighing_tips_click')
          setIsVisible(true)
        }}
      >
        <Icon icon="InfoIcon" size={24} fill={colors.accent} />
        <Typography text={t('cta')} extraStyle="shrink text-accent" testID="AnimalWeightUnitInfoText" />
      </Touchable>
      <TipsDialog animalType={animalType} visible={isVisible} setIsVisible={setIsVisible} />
    </>
  )
}
