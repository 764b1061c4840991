import { Fragment } from 'react'
import { ScrollView, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { colors, tw } from '~/packages/theme'
import { COLUMN, Dialog } from '~/packages/ui-kit'
import { Fade, LoadingSpinner } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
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
                  <ListItemAction
                    testID={`PreferredLanguageItem_${language}`}
                    primaryLabel={t(`features.identity.language.${language}`)}
                    infoMode
                    icon={
                      language === selected ? { icon: 'CheckMarkIcon', size: 24, fill: colors.icon.default } : undefined
                    }
                    iconOnRight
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
