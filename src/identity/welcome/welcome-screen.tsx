/*
 * Lays out the first screen: an optional background picture, then a scrolling column with the
 * country picker, logo, scene, title, preamble and two buttons. ScreenConfig and the theme's
 * feature switches decide which of these appear and in which colours, so the components here hold
 * no state of their own. The free time and the buttons' props come from hooks.
 */
import { useIsFocused } from '@react-navigation/native'
import { StatusBar } from 'expo-status-bar'
import { Platform, ScrollView, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { useTranslation } from '~/packages/localisation'
import { featureConfigurations, tw } from '~/packages/theme'
import { COLUMN } from '~/packages/ui-kit'
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { WelcomeBackground, WelcomeScene } from '~/packages/ui-kit/atoms/pictures'
import { Button } from '~/packages/ui-kit/molecules'
import { CountryPickerButton } from './country-picker-button'
import { ScreenConfig } from './screen-config'
import { useFooterActionButtons } from './use-footer-action-buttons'
import { useNextFreeTime } from './use-next-free-time'
import { WelcomeLogo } from './welcome-logo'
import { WelcomeTitle } from './welcome-title'

/**
 * Read once when the module loads, so both values hold for as long as the app runs.
 */
const { invertTitleColors, textAlign } = ScreenConfig

/** The next free time, or what the edition says in its place; room for neither is left empty. */
const Preamble = () => {
  const { t } = useTranslation()
  const time = useNextFreeTime()
  // Trimmed, so that a translation made of blanks alone counts as no text in the check below.
  const textWith = (hour: string) => t('features.identity.welcome_preamble', { time: hour }).trim()
  const text = textWith(time)

  // An edition with the slot text switched off, or with an empty translation, gets a plain spacer
  // between title and buttons.
  if (!featureConfigurations.showWelcomePreambleSlotText || text === '') return <View style={tw`h-10`} />
  // Filling in "?" shows whether the translation uses the time at all. "Next: {{time}}" gives
  // "Next:" and "Next: ?", which differ, so a blank holds the line until the time is known. A text
  // without the placeholder is the same both times and is shown at once.
  const lacksTime = time === '' && text !== textWith('?')
  return (
    <View style={tw`mt-6 mb-[38px]`}>
      <Typography
        type="secondary"
        text={lacksTime ? ' ' : text} // the title stays where it is when the time comes
        textAlign={textAlign}
        extraStyle={invertTitleColors ? 'text-white-1' : ''}
      />
    </View>
  )
}

const FooterActionButtons = () => {
  // The hook's props are spread first, so type and inverted are always those set here.
  const { primaryButton, secondaryButton } = useFooterActionButtons()
  return (
    <View style={tw`gap-4`}>
      <Button {...primaryButton} type="primary" inverted={invertTitleColors} />
      <Button {...secondaryButton} type="secondary" inverted={invertTitleColors} />
    </View>
  )
}

/** The phone writes its clock over the picture. */
const LightClock = () => useIsFocused() && <StatusBar style="light" />

export const WelcomeScreen = () => (
  <View testID="WelcomeScreen" style={tw`flex-1 bg-light`}>
    {ScreenConfig.background === 'picture' && <WelcomeBackground style={tw`absolute inset-0`} />}
    {Platform.OS !== 'web' && invertTitleColors && <LightClock />}
    <SafeAreaView style={tw`flex-1`}>
      {/* Large letters on a small phone need more than its height. */}
      <ScrollView contentContainerStyle={tw`grow`} alwaysBounceVertical={false}>
        {ScreenConfig.countrySelectEnabled && <CountryPickerButton />}
        <WelcomeLogo size={ScreenConfig.logoSize} />
        <WelcomeScene />
        <Fade isFalling style={tw`${COLUMN} p-5`}>
          <WelcomeTitle />
          <Preamble />
          <FooterActionButtons />
        </Fade>
      </ScrollView>
    </SafeAreaView>
  </View>
)
