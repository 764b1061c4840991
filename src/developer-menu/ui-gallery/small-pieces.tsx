/*
 * Shows the smallest pieces of the kit: icons, logo, pills, images and the two loading indicators.
 * The first four are constant and vary by props. The loading examples hold a flag of their own,
 * which a button flips, so that the change between both states can be watched and not just the
 * states.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { colors, tw } from '~/packages/theme'
import { Icon, Image, LoadingBar, LoadingSpinner, Logo, Pill } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { Example } from './example'

export const IconExamples = () => (
  <Example>
    <View style={tw`flex-row flex-wrap items-center gap-6`}>
      <Icon icon="PetsIcon" size={24} fill={colors.icon.default} />
      <Icon icon="DogIcon" size={40} />
      <Icon icon="CatIcon" size={40} fill={colors.accent} />
      <Icon
        icon="EditIcon"
        size={24}
        fill={colors.accent}
        handlePress={() => undefined}
        accessibilityRole="button"
        accessibilityLabel="Edit"
      />
    </View>
  </Example>
)

export const LogoExamples = () => (
  <Example on="dark">
    <Logo onPress={() => undefined} />
  </Example>
)

/**
 * The const assertion keeps the literal names, so they fit a prop that accepts only certain
 * variants.
 */
const variants = ['default', 'active', 'warning', 'disabled'] as const

/**
 * Draws the same set once for each size: the four variants, one pill with an icon beside its text,
 * and one whose icon can be pressed and brings its own accessibility label. The group around each
 * variant tells assistive technology that the disabled one is disabled, as the colour alone
 * wouldn't.
 */
export const PillExamples = () => (
  <>
    {(['default', 'small'] as const).map(size => (
      <Example key={size}>
        <View style={tw`flex-row flex-wrap gap-2`}>
          {variants.map(variant => (
            <View key={variant} role="group" aria-disabled={variant === 'disabled'}>
              <Pill size={size} variant={variant} text={variant} />
            </View>
          ))}
          <Pill size={size} text="Labrador" rightIcon={{ icon: 'CancelIcon', size: 16, fill: colors.icon.default }} />
          <Pill
            size={size}
            text=""
            rightIcon={{ icon: 'PlusIcon', size: 20, handlePress: () => undefined, accessibilityLabel: 'Add' }}
            rightIconStyle="mx-0"
          />
        </View>
      </Example>
    ))}
  </>
)

/**
 * The drawing must be encoded, because a bare # from its colours would start the fragment of the
 * address and cut the picture off. Its viewBox of 9 to 6 gives a ratio of 3:2 without a size in
 * pixels.
 */
const photo = {
  uri: `data:image/svg+xml,${encodeURIComponent('<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 6"><path fill="#8ac" d="M0 0h9v6H0z"/><circle cx="4.5" cy="3" r="2" fill="#fff"/></svg>')}`,
}

/**
 * The last address holds a word where PNG data belongs, so it can't be decoded, and shows what the
 * component does when a picture fails to load.
 */
export const ImageExamples = () => (
  <Example>
    <View style={tw`flex-row flex-wrap items-center gap-4`}>
      <Image size="s" source={photo} />
      <Image size="m" source={photo} />
      <Image size="l" source={photo} />
      <Image size="m" source={photo} containerStyle="rounded-full" />
      <Image size="m" source={{ uri: 'data:image/png,nothing' }} />
    </View>
  </Example>
)

/**
 * The full-screen spinner stays mounted and is told through visible whether to show, because a
 * removed one would have no time to fade out. The box of fixed height around it gives it an area
 * to fill.
 */
export const LoadingSpinnerExamples = () => {
  const [isLoading, setIsLoading] = useState(true)
  return (
    <>
      <Example>
        <View style={tw`flex-row items-center gap-6`}>
          <LoadingSpinner />
          <LoadingSpinner size={24} fill={colors.icon.default} />
        </View>
      </Example>
      <Example>
        <View style={tw`h-20`}>
          <LoadingSpinner fullScreen withFadeAnimation visible={isLoading} />
        </View>
        <Button type="tertiary" text={isLoading ? 'Fade out' : 'Fade in'} onPress={() => setIsLoading(!isLoading)} />
      </Example>
    </>
  )
}

/**
 * The bar is mounted all the time and follows the flag, so the end of loading can be seen as well
 * as its start. The button names what the next press will do.
 */
export const LoadingBarExamples = () => {
  const [isLoading, setIsLoading] = useState(true)
  return (
    <Example>
      <LoadingBar isLoading={isLoading} />
      <Button
        type="tertiary"
        text={isLoading ? 'End loading' : 'Load again'}
        onPress={() => setIsLoading(!isLoading)}
      />
    </Example>
  )
}
