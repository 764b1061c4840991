import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { CARD_CORNERS, CardWrapper, useColumnWidth } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import type { HealthToolCardTexts } from './use-custom-health-tool-card-texts'

interface Props {
  texts?: HealthToolCardTexts
  variant: 'dark' | 'white'
  animated: boolean
  index: number
  onClick: () => void
}

/** Narrower than this, the button's text would take two lines beside the picture. */
const ROOMY = 360

/** The large card. Its picture reaches over the edge and is cut off there. */
export const CustomHealthToolCardExpanded = ({ texts, variant, animated, index, onClick }: Props) => {
  const isDark = variant === 'dark'
  const { typeText = '', title = '', description = '', extraDescription = '', cta = '', illustration } = texts ?? {}
  // The dark ground leaves the grey of these lines too little contrast.
  const lineColor = isDark ? 'text-white-1' : ''
  const buttonPadding = useColumnWidth() < ROOMY ? 'px-3' : 'px-6'

  return (
    <CardWrapper
      testID="HealthToolCard"
      onPress={onClick}
      holdsButton
      pressedOpacity={0.9}
      animated={animated}
      index={index}
      backgroundColorOverride={isDark ? 'bg-dark' : 'bg-white-1'}
      additionalStyles="mb-4 grow"
    >
      <View style={tw`grow flex-row overflow-hidden pb-[18px] pl-[18px] pt-[27px] ${CARD_CORNERS}`}>
        {/* Large letters push the picture further over the edge rather than break a word. */}
        <View style={[tw`max-w-full flex-1`, { minWidth: 'auto' }]}>
          <Typography testID="HealthToolCardTitle" text={typeText} inverted={isDark} extraStyle={lineColor} />
          <Typography testID="HealthToolCardQuestion" type="h3" text={title} inverted={isDark} extraStyle="mb-2 mt-1" />
          <Typography
            testID="HealthToolCardDescription"
            text={description}
            inverted={isDark}
            extraStyle={`${extraDescription ? 'mb-3' : 'mb-4'} ${lineColor}`}
          />
          {!!extraDescription.trim() && (
            <Typography
              testID="HealthToolCardDescription"
              text={extraDescription}
              inverted={isDark}
              extraStyle={`mb-4 ${lineColor}`}
            />
          )}
          <Button
            testID="HealthToolCardButton"
            type="secondary"
            text={cta}
            inverted={isDark}
            onPress={onClick}
            extraContainerStyle={`mt-auto self-start ${buttonPadding}`}
          />
        </View>
        <View style={tw`-mr-[35px] w-40 justify-center`}>{illustration}</View>
      </View>
    </CardWrapper>
  )
}
