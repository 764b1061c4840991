/*
 * Shows samples of the theme on one scrolling page. Lists at module level name the styles, and the
 * components below turn each entry into a labelled sample. For corners and shadows the class names
 * serve both as label and as style, so the text on the screen cannot drift from what is drawn.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { DeveloperScreen } from '../developer-screen'

/**
 * `as const` keeps each `type` a literal instead of a plain string. The text doubles as the React
 * key, so it must stay unique in this list.
 */
const texts = [
  { type: 'h1', text: 'Headline H1' },
  { type: 'h2', text: 'Headline H2' },
  { type: 'h3', text: 'Headline H3' },
  { type: 'body', text: 'Body' },
  { type: 'primary', text: 'Primary UI' },
  { type: 'secondary', text: 'Secondary UI' },
  { type: 'tertiary', text: 'Tertiary UI' },
] as const

/**
 * Goes through the list three times, for plain, warning and inverted text, which makes 7 × 3 = 21
 * samples. The same keys recur without a clash because each mapped array is its own scope for
 * keys. Inverted samples get a dark box to stand out from the light page.
 */
const TextStyles = () => (
  <>
    {texts.map(style => (
      <Typography key={style.text} {...style} />
    ))}
    {texts.map(({ type, text }) => (
      <Typography key={text} type={type} warning text={`${text} warning`} />
    ))}
    {texts.map(({ type, text }) => (
      <View key={text} style={tw`bg-dark px-2`}>
        <Typography type={type} inverted text={`${text} inverted`} />
      </View>
    ))}
  </>
)

/**
 * `type` is the key of a group of buttons, so a type may appear here once.
 */
const buttonTypes = [
  { type: 'primary', name: 'Primary Button' },
  { type: 'secondary', name: 'Secondary Button' },
  { type: 'tertiary', name: 'Tertiary Button' },
] as const

/**
 * Gives the samples that can be pressed a handler without effect; the disabled and loading ones
 * get no handler.
 */
const nothing = () => undefined

/**
 * Each type yields seven buttons: plain, disabled, loading, danger, inverted and one for each icon
 * position, so 21 in all. The component returns a bare array, which the screen's `gap-4` then
 * spaces by group.
 */
const Buttons = () =>
  buttonTypes.map(({ type, name }) => (
    <View key={type} style={tw`gap-3`}>
      <Button type={type} text={name} onPress={nothing} />
      <Button type={type} text={`${name} - disabled`} disabled />
      <Button type={type} text={`${name} - loading`} isLoading />
      <Button type={type} text={`${name} - danger`} danger onPress={nothing} />
      <View style={tw`bg-dark p-2`}>
        <Button type={type} text={`${name} - inverted`} inverted onPress={nothing} />
      </View>
      {(['left', 'right'] as const).map(position => (
        <Button
          key={position}
          type={type}
          text={`${name} - icon ${position}`}
          icon={{ key: 'AccountIcon', position }}
          onPress={nothing}
        />
      ))}
    </View>
  ))

/**
 * The colours are read from the theme itself, so a changed value shows here without an edit, while
 * a new colour needs its own line in `palette`.
 */
const { black, white, main, light, dark, warning, accent } = colors
/**
 * The keys are the labels on the screen. `Object.entries` keeps the order in which they are
 * written, so the swatches follow it.
 */
const palette = {
  'colors.black.1': black[1],
  'colors.black.2': black[2],
  'colors.black.3': black[3],
  'colors.black.4': black[4],
  'colors.black.5': black[5],
  'colors.white.1': white[1],
  'colors.white.2': white[2],
  'colors.white.3': white[3],
  'colors.white.4': white[4],
  'colors.main': main,
  'colors.light': light,
  'colors.dark': dark,
  'colors.warning': warning,
  'colors.accent': accent,
}

/**
 * `name` is label and corner class at once, while `box` gives the size and fill that make the
 * corner visible. The entry "rounded-btn", for example, is drawn on a box 100 wide and 44 high.
 */
const corners = [
  ...['rounded-large', 'rounded-medium', 'rounded-small'].map(name => ({
    name,
    box: 'h-[100px] w-[100px] bg-white-1',
  })),
  ...['rounded-image-m', 'rounded-image-s'].map(name => ({ name, box: 'h-[50px] w-[50px] bg-white-1' })),
  { name: 'rounded-btn', box: 'h-[44px] w-[100px] bg-btn-primary' },
]

/**
 * The classes of a set are applied together, joined by spaces for the style and by line breaks for
 * the label. The second class is the row's key, so it must differ between sets, as
 * "shadow-shade-l" and "shadow-shade-m" do.
 */
const shadows = [
  ['shadow-radius-4', 'shadow-shade-l', 'shadow-offset-0/0', 'shadow-opacity-26', 'elevation-8'],
  ['shadow-radius-4', 'shadow-shade-m', 'shadow-offset-0/0', 'shadow-opacity-100', 'elevation-8'],
]

/**
 * The label may shrink, so a long name wraps instead of pushing the sample off the row.
 */
const Row = ({ name, children }: { name: string; children: ReactNode }) => (
  <View style={tw`flex-row items-center justify-between gap-4`}>
    <Typography type="body" text={name} extraStyle="shrink" />
    {children}
  </View>
)

/** The edition's texts, buttons, colours, corners and shadows. */
export const DeveloperMenuCheckDesignTokens = () => (
  <DeveloperScreen background="bg-white-1" contentStyle="gap-4 pt-2">
    <TextStyles />
    <Buttons />
    {Object.entries(palette).map(([name, backgroundColor]) => (
      <Row key={name} name={name}>
        <View style={[tw`h-[60px] w-[60px] rounded-full border border-black-3`, { backgroundColor }]} />
      </Row>
    ))}
    {corners.map(({ name, box }) => (
      <Row key={name} name={name}>
        <View style={tw`border border-black-3 ${box} ${name}`} />
      </Row>
    ))}
    {shadows.map(classes => (
      <Row key={classes[1]} name={classes.join('\n')}>
        <View style={tw`m-2 h-[100px] w-[100px] rounded-full bg-white-1 ${classes.join(' ')}`} />
      </Row>
    ))}
  </DeveloperScreen>
)
