/*
 * Shows the recommendation and the buttons to go on or to leave. Texts, flags and actions come
 * from useRecommendation; the screen only decides from the flags whether to show a spinner or the
 * content, and whether there is a footer.
 */
import { View } from 'react-native'
import { useSelector } from 'react-redux'
import { useTranslation } from '~/packages/localisation'
import { PetHead } from '~/packages/providers'
import { tw } from '~/packages/theme'
import { ScrollableShadedWrapper, StepIntro } from '~/packages/ui-kit'
import { Fade, LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { getAnimal } from '../triage-slice'
import { RecommendationScreenFooter } from './recommendation-screen-footer'
import { RecommendationScreenHeader } from './recommendation-screen-header'
import { useRecommendation } from './use-recommendation'

/** What the journey leads to. */
export const RecommendationScreen = () => {
  const { t } = useTranslation()
  const { animalType } = useSelector(getAnimal)
  // The flags stand for different waits. isScreenLoading shows the spinner and leaves out the
  // footer, isServiceLoading shows the spinner but keeps the footer, and isUpdating keeps the
  // content and marks the main button as loading.
  const { title, text, buttonText, isScreenLoading, isServiceLoading, isUpdating, isError, goOn, close } =
    useRecommendation()

  // The header's icon and the cancel button share close. The icon has to work by itself while
  // there is no footer, and also during an update, when the cancel button is disabled.
  return (
    <ScrollableShadedWrapper
      testID="RecommendationScreen"
      header={<RecommendationScreenHeader onClose={close} />}
      footer={
        isScreenLoading ? undefined : (
          <RecommendationScreenFooter
            onPrimaryButtonPress={goOn}
            onCancelPress={close}
            primaryButtonText={buttonText}
            isLoading={isUpdating}
            isError={isError}
          />
        )
      }
      scrollViewProps={{ bounces: false, overScrollMode: 'never' }}
    >
      <View style={tw`grow justify-center px-6`}>
        {isScreenLoading || isServiceLoading ? (
          <View style={tw`items-center gap-4`}>
            <LoadingSpinner withFadeAnimation testID="RecommendationScreenLoadingIndicator" />
            <Typography text={t('features.triage.loading_last_step')} textAlign="center" />
          </View>
        ) : (
          <Fade>
            <StepIntro
              picture={<PetHead animalType={animalType} />}
              title={title}
              text={text}
              titleTestID="RecommendationScreenTitle"
              textTestID="RecommendationScreenContent"
            />
          </Fade>
        )}
      </View>
    </ScrollableShadedWrapper>
  )
}
