/*
 * Draws the welcome page shown before the first question: an illustration, a title and a
 * description chosen by the tool, with one more line for the body condition check. It holds no
 * state and expects a pet that is already loaded.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import type { Animal } from '~/packages/service-access'
import { tw } from '~/packages/theme'
import { Typography } from '~/packages/ui-kit/atoms'
import { ToolIllustration } from '../results/base'
import type { QuestionnaireTool } from '../results/result-card'

interface Props {
  animal: Animal
  tool: QuestionnaireTool
}

/** Says what the tool is about to find out. */
export const InitialView = ({ animal, tool }: Props) => {
  // Keys are built from the tool's name, such as body_condition.welcome.title below this prefix,
  // so each tool needs its own welcome texts.
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  // Filled into the description and into the extra reminder.
  const animalName = animal.name
  return (
    <View testID="InitialView" style={tw`grow justify-center gap-4 px-6 py-6`}>
      <ToolIllustration tool={tool} illustrationCheck disableIllustrationAnimation />
      <Typography testID="InitialViewTitle" type="h2" text={t(`${tool}.welcome.title`)} textAlign="center" />
      <Typography
        testID="InitialViewDescription"
        text={t(`${tool}.welcome.description`, { animalName })}
        textAlign="center"
        extraStyle="text-body"
      />
      {tool === 'body_condition' && (
        <Typography
          testID="InitialViewReminder"
          type="primary"
          text={t('body_condition.welcome.animal_reminder', { animalName })}
          textAlign="center"
        />
      )}
    </View>
  )
}
