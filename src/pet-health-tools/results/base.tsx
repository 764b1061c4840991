/*
 * Gives the result cards a common frame of picture, title and content, and chooses the picture
 * that belongs to the tool. The picture can also be drawn without the frame.
 */
import type { ReactNode } from 'react'
import { View } from 'react-native'
import type { HealthToolKey } from '~/packages/constants'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { ScaleIllustration, type ScaleResult } from '../illustrations/scale-illustration'
import { ToothIllustration, type ToothResult } from '../illustrations/tooth-illustration'

interface IllustrationProps {
  tool: HealthToolKey
  /**
   * Has to be a result of the same tool: the casts below only satisfy the types and check nothing.
   */
  result?: string
  /**
   * Reaches the tooth only, as `disableIllustrationAnimation` reaches the scale only.
   */
  illustrationCheck?: boolean
  disableIllustrationAnimation?: boolean
}

/** The tool's picture. It tells the result too, once there is one. */
export const ToolIllustration = ({
  tool,
  result,
  illustrationCheck,
  disableIllustrationAnimation,
}: IllustrationProps) => {
  // The weight tracker has no picture. Past this line, whatever isn't the body condition gets the
  // tooth.
  if (tool === 'weight_tracker') return null
  return tool === 'body_condition' ? (
    <ScaleIllustration result={result as ScaleResult | undefined} disableAnimation={disableIllustrationAnimation} />
  ) : (
    <ToothIllustration result={result as ToothResult | undefined} withCheck={illustrationCheck} />
  )
}

interface Props extends IllustrationProps {
  title: string
  /**
   * Also changes the spacing, as the title then stands at the top of the card.
   */
  hideIllustration?: boolean
  children: ReactNode
}

/** What the cards of a result share. */
export const Base = ({ title, hideIllustration = false, children, ...illustration }: Props) => (
  <View testID="BaseCard" style={tw`grow px-6 pb-6 ${hideIllustration ? 'pt-8' : 'pt-4'}`}>
    {!hideIllustration && <ToolIllustration {...illustration} />}
    <Typography type="h2" text={title} textAlign="center" extraStyle={hideIllustration ? '' : 'mt-2'} />
    {children}
  </View>
)
