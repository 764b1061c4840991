import { useNavigation } from '@react-navigation/native'
import { useLayoutEffect, useState } from 'react'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { useColumnMargin, useColumnWidth } from '~/packages/ui-kit'
import { Icon, Touchable, Typography } from '~/packages/ui-kit/atoms'
import { useSaveJournal } from './use-save-journal'

const ARROW_WIDTH = 56

/** In some languages it is a long word, or several. */
const LONG_TITLE = 12

/** From here on a long title fits beside the button at full size. */
const ROOMY = 480

/** Large letters grow no further here: two lines fill the header. */
const MOST_ENLARGED = 1.2

/** At the left, since the button beside it is long. */
const JournalTitle = ({ buttonWidth }: { buttonWidth: number }) => {
  const { t } = useTranslation()
  const title = t('features.cases.case_journal_title')
  const width = useColumnWidth()
  const isSmall = title.length > LONG_TITLE && width < ROOMY
  return (
    <View style={{ maxWidth: width - ARROW_WIDTH - buttonWidth }}>
      <Typography
        type="h3"
        text={title}
        numberOfLines={2}
        maxFontSizeMultiplier={isSmall ? 1 : MOST_ENLARGED}
        extraStyle={isSmall ? 'text-[16px] leading-[18px]' : ''}
      />
    </View>
  )
}

interface SavedJournal {
  journalId: number
  fileName: string
}

const SavePdfButton = ({ onWidth, ...journal }: SavedJournal & { onWidth: (width: number) => void }) => {
  const { t } = useTranslation()
  const save = useSaveJournal(journal)
  return (
    <View
      onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)}
      style={[tw`px-4`, { marginRight: useColumnMargin() }]}
    >
      <Touchable
        testID="SavePdfButton"
        accessibilityRole="button"
        onPress={() => void save()}
        style={tw`min-h-11 flex-row items-center gap-1`}
      >
        <Typography
          type="body"
          text={t('features.cases.save_pdf')}
          maxFontSizeMultiplier={MOST_ENLARGED}
          extraStyle="max-w-[104px] text-accent"
        />
        <Icon icon="DownloadIcon" size={24} fill={colors.accent} />
      </Touchable>
    </View>
  )
}

/** The screen's name, and beside it the way to keep the journal. */
export const useJournalHeader = ({ journalId, fileName }: SavedJournal) => {
  const navigation = useNavigation()
  const [buttonWidth, setButtonWidth] = useState(0)

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: () => <JournalTitle buttonWidth={buttonWidth} />,
        headerTitleAlign: 'left',
        headerRight: () => <SavePdfButton journalId={journalId} fileName={fileName} onWidth={setButtonWidth} />,
      }),
    [navigation, journalId, fileName, buttonWidth],
  )
}
