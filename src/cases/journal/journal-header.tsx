import { useWindowDimensions, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'

/** The arrow before the title and the button after it take this much together, in German too. */
const BESIDE_TITLE = 215

/** In some languages it is a long word, or several. */
const LONG_TITLE = 12

/** At the left, since the button beside it is long. */
export const JournalTitle = () => {
  const { t } = useTranslation()
  const { width } = useWindowDimensions()
  const title = t('features.cases.case_journal_title')
  return (
    <View style={{ maxWidth: width - BESIDE_TITLE }}>
      <Typography
        type="h3"
        text={title}
        numberOfLines={2}
        extraStyle={title.length > LONG_TITLE ? 'text-[16px] leading-[18px]' : ''}
      />
    </View>
  )
}

export const SavePdfButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation()
  return (
    <Touchable
      testID="SavePdfButton"
      accessibilityRole="button"
      onPress={onPress}
      style={tw`mx-4 min-h-11 flex-row items-center gap-1`}
    >
      <Typography type="body" text={t('features.cases.save_pdf')} extraStyle="text-accent" />
      <Icon icon="DownloadIcon" size={24} fill={colors.accent} />
    </Touchable>
  )
}
