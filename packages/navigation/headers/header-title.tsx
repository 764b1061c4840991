import { Platform, View } from 'react-native'
import { tw } from '~/packages/theme'
import { useColumnWidth } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { useAccessibilityFocus } from './use-accessibility-focus'

interface Props {
  text: string
  hasRightButton?: boolean
}

/** The room that the buttons beside a title take. The browser centres a title without a look at its arrow. */
const spaceForButtons = (hasRightButton: boolean) => {
  if (!hasRightButton) return Platform.OS === 'web' ? 96 : 60
  return Platform.OS === 'android' ? 140 : 168
}

export const HeaderTitle = ({ text, hasRightButton = false }: Props) => {
  const width = useColumnWidth()
  return (
    <View style={{ maxWidth: width - spaceForButtons(hasRightButton) }}>
      <Typography
        type="h3"
        text={text}
        textAlign="center"
        numberOfLines={2}
        maxFontSizeMultiplier={1.2} // two lines fill the header
        extraStyle="leading-6"
      />
    </View>
  )
}

/** A title to which the screen reader turns when its screen opens. */
export const AccessibilityHeaderTitle = ({ text, hasRightButton }: Props) => {
  const { focusRef } = useAccessibilityFocus()
  return (
    <View ref={focusRef} accessible role="heading" aria-label={text} style={tw`items-center`}>
      {/* Else the browser would announce a heading in a heading. */}
      <View aria-hidden>
        <HeaderTitle text={text} hasRightButton={hasRightButton} />
      </View>
    </View>
  )
}
