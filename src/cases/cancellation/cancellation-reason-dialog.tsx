import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { BasicFramedList, Dialog } from '~/packages/ui-kit'
import { ListItemAction, ListItemDivider } from '~/packages/ui-kit/molecules'

/** As the service knows them. */
const REASONS = ['scheduling_conflict', 'issue_resolved', 'emergency', 'other'] as const

export type CancelReason = (typeof REASONS)[number]

interface Props {
  animalName: string
  setCancelReason: (reason: CancelReason) => void
  dialogVisible: boolean
  closeDialog: () => void
  cancel: () => void
  isLoading: boolean
  step?: 'reason' | 'confirm'
}

/** Asks why, then whether the owner is sure. */
export const CancellationReasonDialog = ({
  animalName,
  setCancelReason,
  dialogVisible,
  closeDialog,
  cancel,
  isLoading,
  step = 'reason',
}: Props) => {
  const { t } = useTranslation({ keyPrefix: 'features.cases' })
  const frame = {
    testID: 'CancellationReasonDialog',
    visible: dialogVisible,
    textAlign: 'center',
    showCloseIcon: true,
  } as const

  if (step === 'confirm')
    return (
      <Dialog
        {...frame}
        title={t('appt_cancelation_dialog_title')}
        message={t('appt_cancelation_dialog_message')}
        actionDirection="vertical"
        primaryAction={{
          testID: 'ConfirmApptCancelButton',
          text: t('cancel_appointment'),
          isLoading,
          onPress: cancel,
        }}
        closeAction={{
          type: 'tertiary',
          testID: 'KeepAppointmentButton',
          text: t('go_back'),
          onPress: closeDialog,
        }}
      />
    )

  return (
    <Dialog
      {...frame}
      title={t('cancellation_reasons.title')}
      message={t('cancellation_reasons.subtitle', { animalName })}
      closeAction={{ onPress: closeDialog }}
    >
      <View style={tw`mt-3`}>
        <BasicFramedList yMarginActive={false} DividerComponent={<ListItemDivider extraStyle="my-0" />}>
          {REASONS.map(reason => (
            <View key={reason} style={tw`px-4 py-1`}>
              <ListItemAction
                testID={`CancellationReason-${reason}`}
                primaryLabel={t(`cancellation_reasons.${reason}`)}
                onPress={() => setCancelReason(reason)}
              />
            </View>
          ))}
        </BasicFramedList>
      </View>
    </Dialog>
  )
}
