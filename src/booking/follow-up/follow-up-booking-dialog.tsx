import { View } from 'react-native'
import { useDispatch, useSelector } from 'react-redux'
import { handleEventTracker } from '~/packages/analytics'
import { useTranslation } from '~/packages/localisation'
import { DialogType, useDialog } from '~/packages/navigation'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { Image, Strong, Typography } from '~/packages/ui-kit/atoms'
import { Button, ListItemDivider } from '~/packages/ui-kit/molecules'
import { getAppointment, setAppointment } from '~/src/services'
import { selectState } from './follow-up-booking-slice'
import { useNavigateFollowUpBooking } from './use-navigate-follow-up-booking'
import { useNextAvailableDate } from './use-next-available-date'

/** Who is free, and when: the time is what the owner decides by. */
const Free = ({ who, when }: { who: string; when: string }) => (
  <Typography
    textAlign="center"
    text={
      <>
        {who} <Strong>{when}</Strong>
      </>
    }
  />
)

/** Offers the vet who knows the case, or whoever is free first. */
export const FollowUpBookingDialog = () => {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { close } = useDialog(DialogType.FollowUpBookingDialog)
  const { formatDate } = useNextAvailableDate()
  const { navigateFollowUpBooking } = useNavigateFollowUpBooking()
  const appointment = useSelector(getAppointment)
  const { sameVetAvailableTime, anyVetAvailableTime } = useSelector(selectState)
  const sameVet = sameVetAvailableTime?.veterinary
  const vet = sameVet?.display_name ?? ''
  const title = t('features.cases.book_follow_up_same_vet', { vet })

  const choose = (active: boolean) => {
    if (sameVet) dispatch(setAppointment({ ...appointment, previousVet: { id: sameVet.id, active } }))
    handleEventTracker('follow_up_vet_select', { vet_selected: active ? 'same' : 'any' })
    close()
    navigateFollowUpBooking()
  }

  return (
    <Dialog testID="FollowUpBookingDialog" accessibilityLabel={title} onEscape={close}>
      {/* The dialog keeps 12 free for a title that it does not have. */}
      <View style={tw`-mt-3 items-center gap-2`}>
        <Image source={{ uri: sameVet?.avatarUrl }} size="l" containerStyle="mb-2 rounded-full" />
        <Typography type="h2" textAlign="center" text={title} />
        <Free
          who={t('features.cases.follow_up_same_vet_available', { vet })}
          when={formatDate(sameVetAvailableTime?.dateTime)}
        />
      </View>
      <Button
        testID="BookFollowUpSameVetButton"
        text={t('features.cases.book_follow_up_same_vet_button')}
        onPress={() => choose(true)}
        extraContainerStyle="mt-4"
      />
      <ListItemDivider extraStyle="my-6" />
      <Free
        who={t('features.cases.follow_up_another_vet_available')}
        when={formatDate(anyVetAvailableTime?.dateTime)}
      />
      <Button
        testID="BookFollowUpAnotherVetButton"
        type="secondary"
        text={t('features.cases.book_follow_up_another_vet_button')}
        onPress={() => choose(false)}
        extraContainerStyle="mt-4"
      />
      <Button
        testID="CancelFollowUpButton"
        type="tertiary"
        text={t('global.cancel')}
        onPress={close}
        extraContainerStyle="-mb-3 mt-2"
      />
    </Dialog>
  )
}
