import { useNavigation, useRoute } from '@react-navigation/native'
import { View } from 'react-native'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { useLater, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Column, Dialog, SelectableQuestion, useDialog } from '~/packages/ui-kit'
import { endOnboarding } from './end-onboarding'

/** So long the dialog takes to go. */
const CLOSING_MS = 100

/** A step of the onboarding: owners who belong to an organisation pay less. */
export const AddMembershipPromptScreen = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships.membership_check' })
  const { t: tGlobal } = useTranslation({ keyPrefix: 'global' })
  const navigation = useNavigation()
  const { canNavigateToAccountCompleted } = useRoute<ScreenRoute<'AddMembershipPromptScreen'>>().params
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const later = useLater()

  const answer = ({ key }: { key: string }) => {
    if (key === 'no') return openDialog()
    navigation.navigate('AddMembershipOrganisationScreen', { flow: 'sign-up', canNavigateToAccountCompleted })
  }
  const goOn = () => {
    closeDialog()
    later(CLOSING_MS, () => {
      handleEventTracker('signup_skip_membership_click')
      endOnboarding(canNavigateToAccountCompleted)
    })
  }

  return (
    <View testID="AddMembershipPromptScreen" style={tw`flex-1 bg-main`}>
      <Column style={tw`flex-1 px-6 pt-8`}>
        <SelectableQuestion
          testID="membershipPromptQuestion"
          question={t('title')}
          subCopy={t('subtitle')}
          options={[
            { key: 'yes', text: tGlobal('yes') },
            { key: 'no', text: tGlobal('no') },
          ]}
          onOptionSelect={answer}
        />
      </Column>
      <Dialog
        testID="membershipPromptDialog"
        visible={dialogVisible}
        title={t('no_membership_title')}
        message={t('no_membership_subtitle')}
        primaryAction={{ text: t('confirm_no_membership'), testID: 'membershipPromptConfirmButton', onPress: goOn }}
        onEscape={closeDialog}
      />
    </View>
  )
}
