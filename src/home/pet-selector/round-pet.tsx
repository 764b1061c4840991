import type { ReactNode } from 'react'
import { View } from 'react-native'
import { tw } from '~/packages/theme'
import { Fade, Typography } from '~/packages/ui-kit/atoms'
import { PetLoadingSpinner } from './pet-loading-spinner'

interface Props {
  id: number
  name: string
  /** The start of the parts' identifiers. */
  testID: string
  isSelected: boolean
  isLoading: boolean
  /** Some pictures bring their own edge. */
  hasOutline: boolean
  nameColor: string
  children: ReactNode
}

/** A pet as a disc with its name below, and a ring round the one that is chosen. */
export const RoundPet = ({ id, name, testID, isSelected, isLoading, hasOutline, nameColor, children }: Props) => (
  <>
    <View style={tw`h-16 w-16 items-center justify-center`}>
      <View style={tw`h-14 w-14 items-center justify-center rounded-full bg-white-1`}>{children}</View>
      {!isSelected && hasOutline && (
        <Fade
          testID={`iconPetListItem-${id}-notSelected`}
          style={tw`absolute inset-1 rounded-full border border-black-3`}
          pointerEvents="none"
        />
      )}
      {isSelected && !isLoading && (
        <Fade
          testID={`${testID}-selected`}
          delayMs={300}
          style={tw`absolute inset-0 rounded-full border-4 border-accent`}
          pointerEvents="none"
        />
      )}
      <PetLoadingSpinner visible={isSelected && isLoading} />
    </View>
    <PetName testID={`${testID}-text`} text={name} color={nameColor} />
  </>
)

interface NameProps {
  text: string
  color: string
  lines?: number
  testID?: string
}

/** Larger letters would cut more off than they make readable. */
const LARGEST = 1.2

/** Wider than its pet, so that a name of nine letters is read in full. */
export const PetName = ({ text, color, lines = 1, testID }: NameProps) => (
  // A second line has nothing beside it.
  <View style={tw`mt-1 px-0.5 ${lines > 1 ? '-mx-4 w-24' : '-mx-2 w-20'}`}>
    <Typography
      testID={testID}
      type="tertiary"
      text={text}
      textAlign="center"
      numberOfLines={lines}
      maxFontSizeMultiplier={LARGEST}
      extraStyle={`text-[13px] ${color}`}
    />
  </View>
)
