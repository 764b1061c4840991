import { Platform, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { useColumnMargin } from '~/packages/ui-kit'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { closeScreen, type GoBackTarget } from '../root-navigation'
import { useHeaderBackButton } from './use-header-back-button'

/** The browser's headers have no margin of their own. */
const OWN_MARGIN = Platform.OS === 'web' ? 16 : 0

/** Buttons stand where the content below them begins and ends, also in a wide window. */
const useButtonMargin = () => useColumnMargin() + OWN_MARGIN

const ArrowButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation()
  return (
    <View style={{ marginLeft: useButtonMargin(), marginRight: OWN_MARGIN }}>
      <Icon
        icon="ArrowBackIcon"
        size={24}
        fill={colors.icon.default}
        testID="BackBtn"
        accessibilityRole="button"
        accessibilityLabel={t('global.error_boundary.go_back')}
        handlePress={onPress}
      />
    </View>
  )
}

export const BackButton = (props: { goBackScreen?: GoBackTarget; resetToHomeOnBack?: boolean }) => {
  const { handleGoBack } = useHeaderBackButton(props.goBackScreen, props.resetToHomeOnBack)
  return <ArrowButton onPress={handleGoBack} />
}

export const PopButton = () => <ArrowButton onPress={closeScreen} />

interface TextButtonProps {
  text: string
  onPress: () => void
  testID?: string
}

/** What can be done with the whole screen, as a word at the right of its header. */
export const HeaderTextButton = ({ text, onPress, testID }: TextButtonProps) => (
  <Touchable
    testID={testID}
    accessibilityRole="button"
    onPress={onPress}
    style={[tw`min-h-11 justify-center`, { marginLeft: OWN_MARGIN, marginRight: useButtonMargin() }]}
  >
    <Typography type="body" text={text} maxFontSizeMultiplier={1.2} />
  </Touchable>
)

export const CloseButton = () => {
  const { t } = useTranslation()
  return <HeaderTextButton text={t('features.animals.close_animal_created')} onPress={closeScreen} />
}
