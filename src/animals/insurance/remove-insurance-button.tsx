/*
 * Removes a pet's insurance after a confirmation and then takes the screen away. One dialog serves
 * for both steps: it asks first, and after a successful removal its content is replaced by a
 * message without buttons. Meanwhile the pet is loaded again, and the screen goes when both the
 * display time and the reload are over.
 */
import { useRoute } from '@react-navigation/native'
import { useState } from 'react'
import { useTranslation } from '~/packages/localisation'
import { removeRoute, useLater } from '~/packages/navigation'
import { createTimeBudget, useGetAnimalQuery } from '~/packages/service-access'
import { Dialog, useDialog } from '~/packages/ui-kit'
import { Button } from '~/packages/ui-kit/molecules'
import { useRemoveInsuranceMutation } from '~/src/lookup'
import { AnimalApiErrorDialog } from '../components/animal-api-error-dialog'

const SUCCESS_MS = 2000
/** Longer than this nobody looks at a dialog without buttons. */
const RELOAD_MS = 8000

export const RemoveInsuranceButton = ({ animalId }: { animalId: number }) => {
  const { t } = useTranslation()
  // Identifies this very screen in the navigation, so that it is the one removed even if the owner
  // has moved on.
  const { key } = useRoute()
  const later = useLater()
  const { refetch } = useGetAnimalQuery(animalId)
  const { dialogVisible, openDialog, closeDialog } = useDialog()
  const [removeInsurance, { error: refusal, isLoading }] = useRemoveInsuranceMutation()
  const [isRemoved, setIsRemoved] = useState(false)

  const confirm = async () => {
    const { error } = await removeInsurance({ animalId })
    // The question stays open for another try, and the error dialog shows the refusal.
    if (error) return
    setIsRemoved(true)
    // Started before the timer, so loading and reading overlap. The catch lets a failed or
    // overlong reload end like a good one; otherwise the screen would never be removed.
    const reloaded = createTimeBudget(RELOAD_MS)(refetch()).catch(() => {})
    // At least two seconds pass. A reload of 500 ms closes the screen after 2000 ms, one of 5000
    // ms after 5000 ms.
    later(SUCCESS_MS, () => void reloaded.then(() => removeRoute(key)))
  }

  const question = {
    title: t('features.animals.insurance_details.remove_insurance_confirm_title'),
    message: t('features.animals.insurance_details.remove_insurance_confirm_description'),
    primaryAction: {
      testID: 'DeleteAnimalDialogButton',
      text: t('global.remove'),
      danger: true,
      isLoading,
      onPress: confirm,
    },
    secondaryAction: {
      testID: 'CancelButton',
      text: t('global.cancel'),
      danger: true,
      onPress: closeDialog,
    },
    onEscape: closeDialog,
  }
  // Has neither actions nor an escape handler, since the screen closes by itself.
  const success = {
    title: t('features.animals.insurance_details.remove_insurance_success_title'),
    message: t('features.animals.insurance_details.remove_insurance_success_message'),
  }
  return (
    <>
      <Button
        testID="RemoveInsurance"
        type="tertiary"
        danger
        text={t('features.animals.insurance_details.change_remove')}
        onPress={openDialog}
      />
      <Dialog testID="DeleteInsuranceDialog" visible={dialogVisible} {...(isRemoved ? success : question)} />
      <AnimalApiErrorDialog error={refusal} />
    </>
  )
}
