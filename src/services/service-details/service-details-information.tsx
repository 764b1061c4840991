/*
 * Explains in a dialog how a service works, as a numbered list of steps. The steps come from a
 * table by the key of the service, with a default entry for keys that it lacks. The veterinary
 * service gets a further note below the list.
 */
import { View } from 'react-native'
import { useTranslation } from '~/packages/localisation'
import { tw } from '~/packages/theme'
import { Dialog } from '~/packages/ui-kit'
import { Typography } from '~/packages/ui-kit/atoms'
import { ListItemAdditionalInformation } from '~/packages/ui-kit/molecules'
import { SERVICE_DETAILS_DIALOG_INFORMATION } from '../service-tables'

interface Props {
  visible: boolean
  serviceKey: string
  onDialogClose: () => void
}

/** "How it works": the way to a service in three steps. */
export const ServiceDetailsInformation = ({ visible, serviceKey, onDialogClose }: Props) => {
  const { t } = useTranslation()
  const information = SERVICE_DETAILS_DIALOG_INFORMATION[serviceKey] ?? SERVICE_DETAILS_DIALOG_INFORMATION.default
  // Puts the steps of all entries into one list, in order: two entries give six rows, numbered 1
  // to 6. The steps are translation keys and serve as React keys too, so they must differ from
  // each other. If there is no default entry either, the list is empty and the dialog keeps its
  // title and button.
  const steps = information?.steps.flatMap(({ step_1, step_2, step_3 }) => [step_1, step_2, step_3]) ?? []

  return (
    <Dialog
      visible={visible}
      title={t('features.services.details.how_it_works')}
      onEscape={onDialogClose}
      primaryAction={{ testID: 'GotItButton', text: t('features.booking.got_it_button'), onPress: onDialogClose }}
    >
      <View accessible style={tw`gap-4 pb-6`}>
        {steps.map((step, index) => (
          <View key={step} style={tw`flex-row items-center gap-3`}>
            <View style={tw`h-9 w-9 items-center justify-center rounded-full bg-btn-primary`}>
              <Typography type="primary" text={index + 1} inverted maxFontSizeMultiplier={1} />
            </View>
            <Typography type="body" text={t(step)} extraStyle="shrink text-black-1" />
          </View>
        ))}
      </View>
      {serviceKey === 'veterinary' && (
        <ListItemAdditionalInformation
          withAttention
          text={t('features.services.details.default_service_information')}
          extraStyle="mb-6"
        />
      )}
    </Dialog>
  )
}
