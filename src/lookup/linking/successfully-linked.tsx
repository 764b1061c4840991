import { useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useBackKey, type ScreenRoute } from '~/packages/navigation'
import { AnimalProvider, UserProvider } from '~/packages/providers'
import { tw } from '~/packages/theme'
import { BasicFramedList, StepPage } from '~/packages/ui-kit'
import { LoadingSpinner, Typography } from '~/packages/ui-kit/atoms'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'
import type { PolicyCoverage } from '../lookup-records'
import { useSuccessfullyLinked } from './use-successfully-linked'

const stay = () => {}

export const SuccessfullyLinked = () => {
  const { animalId } = useRoute<ScreenRoute<'SuccessfullyLinked'>>().params
  useBackKey(stay) // the policy is linked: there is nothing to go back to
  return (
    <UserProvider screenName="SuccessfullyLinked">
      <AnimalProvider animalId={animalId} screenName="SuccessfullyLinked">
        <Confirmation />
      </AnimalProvider>
    </UserProvider>
  )
}

const Confirmation = () => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.successfully_linked' })
  const { animal, coverage, isLoading, isContinuing, onPressGotIt } = useSuccessfullyLinked()

  if (isLoading)
    return (
      <View testID="SuccessfullyLinkedLoader" style={tw`flex-1 bg-main`}>
        <LoadingSpinner fullScreen />
      </View>
    )
  return (
    <StepPage
      testID="SuccessfullyLinked"
      title={t('main_title')}
      text={t('coverage_info_title', { petName: animal.name })}
      buttonProps={{
        testID: 'GotItButton',
        text: t('confirm_button'),
        icon: { key: 'ArrowRightIcon', position: 'right' },
        isLoading: isContinuing,
        onPress: onPressGotIt,
      }}
    >
      {coverage && <Coverage coverage={coverage} />}
    </StepPage>
  )
}

const Coverage = ({ coverage }: { coverage: PolicyCoverage }) => {
  const { t } = useTranslation({ keyPrefix: 'features.lookup.successfully_linked' })
  return (
    <BasicFramedList
      testID="CoverageContainer"
      yMarginActive={false}
      DividerComponent={<ListItemDivider extraStyle="my-0" />}
    >
      {Object.entries(coverage).map(([key, service]) => (
        <View key={key} style={tw`px-4 py-1`}>
          <ListItemAction
            infoMode
            testID={`service-${key}`}
            primaryLabel={service?.title}
            value={
              <Typography
                testID={`service-${key}-usage`}
                text={
                  service?.unlimited
                    ? t('coverage_unlimited')
                    : t('coverage_limited', { maxPerYear: service?.maxUsage ?? '' })
                }
                extraStyle="ml-4 text-accent"
              />
            }
          />
        </View>
      ))}
    </BasicFramedList>
  )
}
