import { useWindowDimensions } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { useColumnWidth } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { LOW_WINDOW, ScreenConfig } from './screen-config'
import { titleSize } from './title-size'

/** On both sides of the lower half of the welcome screen. */
const MARGIN = 20

/** Large already, it doesn't grow with the system's text size: the buttons below stay in view. */
export const WelcomeTitle = () => {
  const { t } = useTranslation()
  const { height } = useWindowDimensions()
  const width = useColumnWidth()
  const text = t('features.identity.welcome_title')
  const { fontSize, lineHeight } = titleSize(text, width - 2 * MARGIN, tw.style('text-h1'))

  return (
    <Typography
      type="h1"
      text={text}
      textAlign={ScreenConfig.textAlign}
      inverted={ScreenConfig.invertTitleColors}
      extraStyle={`text-[${fontSize}px] leading-[${lineHeight}px]`}
      maxFontSizeMultiplier={1}
      {...(height < LOW_WINDOW && { adjustsFontSizeToFit: true, numberOfLines: 3 })}
    />
  )
}
