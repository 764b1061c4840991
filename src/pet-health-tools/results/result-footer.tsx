import { useRoute } from '@react-navigation/native'
import type { RefObject } from 'react'
import { View, type FlatList } from 'react-native'
import type { HealthToolKey } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { removeRoute, resetToHome } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Veil } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import type { ResultCard } from './result-card'

interface Props {
  currentIndex: number
  flatListRef: RefObject<FlatList<ResultCard> | null>
  count: number
  goBackOnFinish?: boolean
  showCheckAgainButton: boolean
  onPressCheckAgain: () => void
  closeBtnType?: 'close'
  tool: HealthToolKey
}

export const ResultFooter = ({
  currentIndex,
  flatListRef,
  count,
  goBackOnFinish = false,
  showCheckAgainButton,
  onPressCheckAgain,
  closeBtnType,
  tool,
}: Props) => {
  const { t } = useTranslation()
  const { key } = useRoute()
  const group = `features.animal_health.${tool === 'body_condition' ? tool : 'dental_assessment'}` as const
  const isLast = currentIndex >= count - 1
  const finish = () => (goBackOnFinish ? removeRoute(key) : resetToHome('Home'))
  const finishText = closeBtnType === 'close' ? t('global.close') : t(`${group}.go_home`)

  return (
    <View testID="ResultFooter" style={tw`gap-3 px-6`}>
      <Button
        testID="ResultFooterButton"
        type="secondary"
        text={isLast ? finishText : t(`${group}.next`)}
        onPress={
          isLast ? finish : () => flatListRef.current?.scrollToIndex({ index: currentIndex + 1, animated: true })
        }
      />
      {isLast && showCheckAgainButton && (
        <Button
          testID="ResultFooterCheckAgainButton"
          type="tertiary"
          text={t(`${group}.check_again`)}
          onPress={onPressCheckAgain}
        />
      )}
      <Veil key={currentIndex} /* the cards above can be swiped on at once */ />
    </View>
  )
}
