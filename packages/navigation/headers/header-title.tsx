import { Platform, useWindowDimensions, View } from 'react-native'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { useAccessibilityFocus } from './use-accessibility-focus'

interface Props {
  text: string
  hasRightButton?: boolean
}

/** The room that the buttons beside a title take. The browser centres a title without a look at its arrow. */
const spaceForButtons = (hasRightButton: boolean) => {
  if (!hasRightButton) return Platform.OS === 'web' ? 96 : 60
  return Platform.OS === 'ios' ? 160 : 140
}

export const HeaderTitle = ({ text, hasRightButton = false }: Props) => {
  const { width } = useWindowDimensions()
  return (
    <View style={{ maxWidth: width - spaceForButtons(hasRightButton) }}>
      <Typography type="h3" text={text} textAlign="center" numberOfLines={1} />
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
