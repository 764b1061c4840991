/*
 * Draws a tool's card in its small form: icon, name, an optional pill and a chevron above a
 * divider, then the description and the title below it. It holds no state, as the parent works out
 * the texts and the expiry and passes them in. A press on the card calls onClick.
 */
import { View } from 'react-native'
import type { HealthToolRecord } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { CardWrapper } from '~/packages/ui-kit'
import { Icon, Pill, Typography } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'
import { TOOL_ICONS } from '../tool-icons'
import type { HealthToolCardTexts } from './use-custom-health-tool-card-texts'

interface Props {
  card: HealthToolRecord
  /**
   * Undefined for a tool that isn't known. The fallbacks below then leave the words empty, but the
   * card is still drawn and can be pressed.
   */
  texts?: HealthToolCardTexts
  /**
   * Decides only whether the pill shows; the last result and its date are drawn either way.
   */
  isToolExpired: boolean
  animated: boolean
  index: number
  onClick: () => void
}

/** A row with the last result. */
export const CustomHealthToolCardCollapsed = ({ card, texts, isToolExpired, animated, index, onClick }: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.animal_health' })
  // False for a tool without an icon, so the box around it and its margin are left out as well.
  const icon = card.tool in TOOL_ICONS && TOOL_ICONS[card.tool]
  return (
    <CardWrapper
      testID="HealthToolCard"
      onPress={onClick}
      pressedOpacity={0.5}
      animated={animated}
      index={index}
      backgroundColorOverride="bg-white-1"
      additionalStyles="mb-4 pb-3 pt-4"
    >
      <View style={tw`flex-row items-center px-5`}>
        {icon && (
          <View style={tw`mr-3`}>
            <Icon {...icon} />
          </View>
        )}
        <Typography type="primary" text={texts?.originalTitle ?? texts?.typeText ?? ''} extraStyle="flex-1" />
        {isToolExpired && (
          <Pill text={t('animal_health_assessments_section.check_again')} variant="active" size="small" />
        )}
        <View style={tw`ml-2`}>
          <Icon icon="ChevronRightIcon" size={24} fill={colors.black[2]} />
        </View>
      </View>
      <ListItemDivider marginLeftOverride={0} marginRightOverride={0} extraStyle="my-4" />
      <View style={tw`flex-row flex-wrap items-center justify-between gap-x-4 gap-y-1 px-5`}>
        <Typography text={texts?.description ?? ''} extraStyle="shrink" />
        <Typography type="h2" text={texts?.title ?? ''} extraStyle="shrink" />
      </View>
    </CardWrapper>
  )
}
