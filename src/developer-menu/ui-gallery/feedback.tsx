/*
 * Shows rating, question, instruction, success, image and tab components with sample content. Only
 * the rating and success examples hold state; the others render from fixed values, and their
 * handlers, where given, do nothing. Long texts stand beside short ones to show how the layout
 * copes.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Instructions, RatingModule, SelectableQuestion } from '~/packages/ui-kit'
import {
  Button,
  RatingOption,
  SimpleSuccessScreen,
  TabNavigationItem,
  ZoomableImage,
} from '~/packages/ui-kit/molecules'
import { Example } from './example'
import { photo } from './photo'

const nothing = () => undefined
const scores = [1, 2, 3, 4, 5]

export const RatingExamples = () => {
  // Both modules share this score, so a press in either moves the two. At 3 the first fills stars
  // 1 to 3 but marks only the third as checked, as one score is chosen and not three; the second
  // selects the number 3 alone.
  const [chosen, setChosen] = useState(3)
  return (
    <Example>
      <RatingModule leftHint="Sehr unzufrieden" rightHint="Sehr zufrieden">
        {scores.map(score => (
          <RatingOption
            key={score}
            icon={score <= chosen ? 'StarFilledIcon' : 'StarUnfilledIcon'}
            aria-checked={score === chosen}
            onPress={() => setChosen(score)}
          />
        ))}
      </RatingModule>
      <RatingModule withoutBorder leftHint="Awful" rightHint="Excellent">
        {scores.map(score => (
          <RatingOption key={score} text={String(score)} selected={score === chosen} onPress={() => setChosen(score)} />
        ))}
      </RatingModule>
    </Example>
  )
}

/**
 * Scrolling is switched off in the question's own scroll view, so that it does not scroll
 * separately inside the example.
 */
export const SelectableQuestionExamples = () => (
  <Example on="main">
    <SelectableQuestion
      question="Does Bella still eat?"
      subCopy="Think of the last two days."
      options={[
        { key: 'yes', text: 'Yes' },
        { key: 'less', text: 'Weniger als sonst, aber sie trinkt und bewegt sich wie immer' },
        { key: 'no', text: 'No' },
      ]}
      onOptionSelect={nothing}
      scrollViewProps={{ scrollEnabled: false }}
    />
  </Example>
)

export const InstructionsExamples = () => (
  <Example on="main">
    <Instructions
      title="global.media"
      steps={[
        { id: 1, title: '1', text: 'Choose a quiet place.' },
        {
          id: 2,
          title: '2',
          text: 'Have your pet with you, and somebody who can hold it while you show it to the vet.',
        },
      ]}
    />
  </Example>
)

export const SimpleSuccessScreenExamples = () => {
  // The button sets this to true, and onComplete sets it back, so the change from loading to
  // success can be played again. The view around it has a fixed height, because the component is
  // built as a screen.
  const [isReady, setIsReady] = useState(false)
  return (
    <View style={tw`h-80`}>
      <SimpleSuccessScreen
        isReady={isReady}
        loadingMessage="Connecting to your insurance"
        successMessage="Your insurance is connected"
        onComplete={() => setIsReady(false)}
      />
      <Button type="tertiary" text="It is ready" onPress={() => setIsReady(true)} />
    </View>
  )
}

/**
 * 'data:,' is a valid address with empty content, so the second box shows the component with
 * something that is no picture. The addresses serve as keys too and must differ.
 */
export const ZoomableImageExamples = () => (
  <View style={tw`gap-2`}>
    {[photo, 'data:,'].map(uri => (
      <View key={uri} style={tw`h-60 bg-dark`}>
        <ZoomableImage uri={uri} />
      </View>
    ))}
  </View>
)

/**
 * Icon names are put together from the label: Home gives HomeIcon and HomeSelectedIcon, so a new
 * label needs icons of that name. Position 0 is the active tab, and position 2, Pets, carries a
 * notification count of two digits.
 */
export const TabNavigationItemExamples = () => (
  <View role="tablist" style={tw`flex-row bg-light pb-2 pt-3`}>
    {['Home', 'Appointment', 'Pets', 'Account'].map((name, position) => (
      <View key={name} style={tw`grow items-center`}>
        <TabNavigationItem
          text={name}
          icon={`${name}Icon`}
          selectedIcon={`${name}SelectedIcon`}
          active={position === 0}
          notification={position === 2 ? 12 : undefined}
        />
      </View>
    ))}
  </View>
)
