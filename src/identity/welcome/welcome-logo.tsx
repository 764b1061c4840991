/*
 * Draws the logo at one of three named heights, and a press on it opens the test environment
 * dialog, whose props exist only while the hook supplies them.
 */
import { Pressable, useWindowDimensions } from 'react-native'
import { tw } from '~/packages/theme'
import { WelcomeLogo as LogoPicture } from '~/packages/ui-kit/atoms/pictures'
import { TestEnvironmentDialog, useTestEnvironment } from '~/src/test-environment'
import { LOW_WINDOW } from './screen-config'

/**
 * Each size is a function because one depends on the window: at exactly LOW_WINDOW, 'logo-196-150'
 * still gives 150, and only a higher window gives 196.
 */
const heights = {
  'logo-96': () => 96,
  'logo-150': () => 150,
  'logo-196-150': (windowHeight: number) => (windowHeight > LOW_WINDOW ? 196 : 150),
}

export const WelcomeLogo = ({ size }: { size: keyof typeof heights }) => {
  const { height } = useWindowDimensions()
  const { showDialog, dialogProps } = useTestEnvironment()
  return (
    <>
      {/* To owners it is a picture, no button. */}
      <Pressable
        testID="WelcomeLogo"
        role="none"
        focusable={false}
        onPress={showDialog}
        style={tw`self-center cursor-auto`}
      >
        <LogoPicture height={heights[size](height)} />
      </Pressable>
      {dialogProps && <TestEnvironmentDialog {...dialogProps} />}
    </>
  )
}
