/*
 * Fades in the one button below the content. The container chooses its text and its action, and
 * leaves the whole footer out when a tap on an option goes on by itself.
 */
import { tw } from '~/packages/theme'
import { Fade } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'

interface Props {
  text: string
  isEnabled: boolean
  onPress: () => void
}

export const QuestionnaireFooter = ({ text, isEnabled, onPress }: Props) => (
  <Fade testID="QuestionnaireFooter" inMs={200} outMs={200} style={tw`px-6`}>
    <Button testID="QuestionnaireFooterButton" text={text} disabled={!isEnabled} onPress={onPress} />
  </Fade>
)
