import { useRoute } from '@react-navigation/native'
import { Pressable, View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { useBackKey, type ScreenRoute } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { CARD_CORNERS, ModalWindow } from '~/packages/ui-kit'
import { Fade, Icon, Typography } from '~/packages/ui-kit/atoms'
import { Button } from '~/packages/ui-kit/molecules'
import { useDeleteMembership } from './use-delete-membership'

/** Asks before a membership is removed. Once that has begun, nothing closes it but its end. */
export const DeleteMembershipDialog = () => {
  const { t } = useTranslation({ keyPrefix: 'features.identity.memberships' })
  const { t: tGlobal } = useTranslation({ keyPrefix: 'global' })
  const { membershipId } = useRoute<ScreenRoute<'DeleteMembershipDialog'>>().params
  const { step, remove, cancel } = useDeleteMembership(membershipId)
  useBackKey(cancel)

  return (
    <ModalWindow
      transparent
      animationType="none"
      statusBarTranslucent
      onRequestClose={cancel}
      aria-label={t('unlink_membership_header')}
    >
      <View style={tw`flex-1 items-center justify-center`}>
        <Pressable
          testID="DeleteMembershipModalBackdrop"
          accessible={false}
          focusable={false}
          onPress={cancel}
          style={tw`absolute inset-0 cursor-auto bg-backdrop`}
        />
        <View
          testID="DeleteMembershipModalContent"
          style={tw`w-[85%] max-w-[408px] bg-light p-6 shadow-xl shadow-black-1 ${CARD_CORNERS}`}
        >
          {step === 'removed' ? (
            <Fade testID="DeleteMembershipSuccessView" inMs={300} style={tw`items-center gap-4`} role="alert">
              <Icon icon="SuccessIcon" size={64} />
              <Typography
                type="h3"
                textAlign="center"
                text={t('membership_unlinked')}
                testID="DeleteMembershipSuccessMessage"
              />
            </Fade>
          ) : (
            <Fade testID="DeleteMembershipConfirmationView" inMs={200} outMs={200}>
              <Typography type="h3" text={t('unlink_membership_header')} testID="DeleteMembershipHeader" />
              <Typography
                text={t('unlink_membership_description')}
                extraStyle="mb-6 mt-3 text-body text-black-1"
                testID="DeleteMembershipDescription"
              />
              <Button
                danger
                testID="DeleteMembershipConfirmButton"
                text={t('unlink_membership_cta')}
                isLoading={step === 'removing'}
                onPress={remove}
              />
              {step === 'asking' && (
                <Button
                  type="secondary"
                  testID="DeleteMembershipCancelButton"
                  text={tGlobal('cancel')}
                  extraContainerStyle="mt-4"
                  onPress={cancel}
                />
              )}
            </Fade>
          )}
        </View>
      </View>
    </ModalWindow>
  )
}
