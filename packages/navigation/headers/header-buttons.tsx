import { Pressable } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon, Typography } from '~/packages/ui-kit/atoms'
import { closeScreen, type GoBackTarget } from '../root-navigation'
import { useHeaderBackButton } from './use-header-back-button'

/** 44 points to press, and the arrow still stands where a bare one would. */
const hitArea = tw`-m-2.5 p-2.5`

const ArrowButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation()
  return (
    <Pressable
      testID="BackBtn"
      role="button"
      aria-label={t('global.error_boundary.go_back')}
      onPress={onPress}
      style={hitArea}
    >
      <Icon icon="ArrowBackIcon" size={24} fill={colors.icon.default} />
    </Pressable>
  )
}

export const BackButton = (props: { goBackScreen?: GoBackTarget; resetToHomeOnBack?: boolean }) => {
  const { handleGoBack } = useHeaderBackButton(props.goBackScreen, props.resetToHomeOnBack)
  return <ArrowButton onPress={handleGoBack} />
}

export const PopButton = () => <ArrowButton onPress={closeScreen} />

export const CloseButton = () => {
  const { t } = useTranslation()
  return (
    <Pressable role="button" onPress={closeScreen} style={hitArea}>
      <Typography type="body" text={t('features.animals.close_animal_created')} />
    </Pressable>
  )
}
