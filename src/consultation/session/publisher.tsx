import { useState } from 'react'
import { useWindowDimensions, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { OwnVideo, type PublisherEventHandlers, type PublisherProperties } from '~/packages/platform/video'
import { colors, tw } from '~/packages/theme'
import { useColumnWidth } from '~/packages/ui-kit'
import { Gliding, Icon, Touchable } from '~/packages/ui-kit/atoms'

interface Props {
  properties: PublisherProperties
  eventHandlers: PublisherEventHandlers
  buttonPanelVisible: boolean
  cycleCamera: () => void
}

const RESIZE_MS = 250
const MARGIN = 20
const TOP = 60
/** The row of buttons, which ends the call among others: a phone held sideways has little room above it. */
const BUTTONS_HEIGHT = 105

/** What the vet sees: small at the top left, or large after a press. */
export const Publisher = ({ properties, eventHandlers, buttonPanelVisible, cycleCamera }: Props) => {
  const { t } = useTranslation()
  const [isFullScreen, setIsFullScreen] = useState(false)
  const { height: windowHeight } = useWindowDimensions()
  const columnWidth = useColumnWidth()
  const { bottom } = useSafeAreaInsets()

  const smallWidth = columnWidth * 0.2
  const largeHeight = buttonPanelVisible
    ? Math.min(windowHeight * 0.68, windowHeight - bottom - TOP - BUTTONS_HEIGHT)
    : windowHeight * 0.8
  const size = isFullScreen
    ? { width: columnWidth - 2 * MARGIN, height: largeHeight }
    : { width: smallWidth, height: (smallWidth * 16) / 9 }

  return (
    <Gliding
      ms={RESIZE_MS}
      style={[
        tw`absolute left-5 top-[${TOP}px] z-12 overflow-hidden rounded-[12px] bg-black-2`,
        { elevation: 8 },
        size,
      ]}
    >
      <OwnVideo properties={properties} eventHandlers={eventHandlers} />
      <Touchable
        testID="PublisherPreview"
        accessibilityRole="button"
        accessibilityLabel={t('features.consultation.video')}
        aria-expanded={isFullScreen}
        onPress={() => setIsFullScreen(!isFullScreen)}
        style={tw`absolute inset-0`}
      />
      {/* The preview cuts off what reaches over its edge, so the button takes its 44 points inwards. */}
      <Touchable
        testID="SwitchCameraButton"
        accessibilityRole="button"
        accessibilityLabel={t('features.consultation.switch_camera')}
        onPress={cycleCamera}
        style={tw`absolute right-0 top-0 h-11 w-11 items-end p-1`}
      >
        <View style={tw`rounded-full bg-black-3 p-1`}>
          <Icon icon="CameraSwitchIcon" size={20} fill={colors.white[1]} />
        </View>
      </Touchable>
    </Gliding>
  )
}
