import { Fragment } from 'react'
import { ScrollView, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { COLUMN, Dialog } from '~/packages/ui-kit'
import { Fade, LoadingSpinner } from '~/packages/ui-kit/atoms'
import { ListItemDivider } from '~/packages/ui-kit/molecules'
import { LanguageItem } from '../../markets/language-item'
import { useLanguageChoice } from './use-language-choice'

export const LanguageSelectorBottomSheet = () => {
  const { t } = useTranslation()
  const { languages, selected, isLoading, hasFailed, onSelectLanguage, closeSheet } = useLanguageChoice()

  return (
    <>
      <ScrollView
        testID="LanguageSelectorBottomSheetContainer"
        bounces={false}
        overScrollMode="never"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={tw`${COLUMN} px-5 pb-6`}
      >
        {isLoading || languages.length === 0 ? (
          <View testID="LanguageSelectorBottomSheetLoadingState" style={tw`py-6`}>
            <LoadingSpinner alignment="center" />
          </View>
        ) : (
          <View testID="LanguageSelectorBottomSheetList">
            {languages.map((language, position) => (
              <Fragment key={language}>
                {position > 0 && <ListItemDivider />}
                <Fade delayMs={100}>
                  <LanguageItem
                    language={language}
                    isSelected={language === selected}
                    onPress={() => void onSelectLanguage(language)}
                  />
                </Fade>
              </Fragment>
            ))}
          </View>
        )}
      </ScrollView>
      <Dialog
        visible={hasFailed}
        title={t('global.error.server_unreachable_title')}
        message={t('global.error.server_unreachable_caption')}
        actionDirection="vertical"
        primaryAction={{
          text: t('features.booking.got_it_button'),
          testID: 'ConfirmDialogButton',
          onPress: closeSheet,
        }}
        onEscape={closeSheet}
      />
    </>
  )
}
