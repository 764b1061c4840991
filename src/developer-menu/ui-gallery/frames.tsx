/*
 * Shows three layout wrappers of the kit, each inside a bordered box of fixed height, so that a
 * layout meant for a whole screen can stand within a longer page. The body text is long unless a
 * caller hands in a shorter one, which lets the same wrapper be seen with much and with little
 * content. Only the question example holds state: its button starts a simulated request that ends
 * in failure.
 */
import { useState, type PropsWithChildren } from 'react'
import { ScrollView, View } from 'react-native'
import { tw } from '~/packages/theme'
import { BottomActionsWrapper, ScrollableShadedWrapper, ScrollViewWithFooter } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

const Screen = ({ children }: PropsWithChildren) => (
  <View style={tw`h-96 border border-black-4 bg-main`}>{children}</View>
)

/**
 * The space at the end keeps the repeated sentences apart: 15 times 63 characters give 945.
 */
const longText = 'What the vet needs to know before the call, in your own words. '.repeat(15)
/**
 * The default also applies when text is passed as undefined, and that is how a Question without a
 * text gets the long one.
 */
const Body = ({ text = longText }) => (
  <View style={tw`p-5`}>
    <Typography type="body" text={text} />
    <Button type="tertiary" text="Read more" />
  </View>
)

export const ScrollViewWithFooterExamples = () => (
  <Screen>
    <ScrollViewWithFooter style={tw`h-full`} footerContent={() => <Button text="Pay and book" />}>
      <Body />
    </ScrollViewWithFooter>
  </Screen>
)

const Question = ({ text }: { text?: string }) => {
  const [isLoading, setIsLoading] = useState(false)
  const [hasFailed, setHasFailed] = useState(false)
  const send = () => {
    setIsLoading(true)
    // Clears the failure of an earlier press, so a second try goes from loading to failed again
    // instead of showing both at once.
    setHasFailed(false)
    setTimeout(() => {
      setIsLoading(false)
      setHasFailed(true)
    }, 1500)
  }
  return (
    <Screen>
      <ScrollableShadedWrapper
        header={
          <View style={tw`px-5`}>
            <Typography type="h3" text="Question 1 of 4" />
          </View>
        }
        footer={
          <View style={tw`px-5`}>
            <Button text="Next (fails)" onPress={send} />
          </View>
        }
        isLoading={isLoading}
        hasFailed={hasFailed}
      >
        <Body text={text} />
      </ScrollableShadedWrapper>
    </Screen>
  )
}

export const ScrollableShadedWrapperExamples = () => (
  <>
    <Question text="A short one stands without a shade." />
    <Question />
  </>
)

export const BottomActionsWrapperExamples = () => (
  <>
    <Screen>
      <BottomActionsWrapper
        buttonProps={{ text: 'Continue' }}
        secondButtonProps={{ text: 'Skip for now', type: 'secondary' }}
      >
        <Body text="Buttons that rise with the keyboard." />
      </BottomActionsWrapper>
    </Screen>
    <Screen>
      <BottomActionsWrapper buttonProps={{ text: 'Continue' }}>
        <ScrollView>
          <Body />
        </ScrollView>
      </BottomActionsWrapper>
    </Screen>
  </>
)
