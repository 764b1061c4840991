/*
 * Draws the estimated wait as a row of label and value, with one translator serving both the label
 * and the text made from the status.
 */
import type { QueueStatus } from '~/packages/constants'
import { formatQueueWaitTime, useTranslation } from '~/packages/localisation'
import { ListItemAction } from '~/packages/ui-kit/molecules'

export const WaitingTime = ({ status }: { status: QueueStatus }) => {
  const { t } = useTranslation()
  return (
    <ListItemAction
      infoMode
      testID="EstimatedWaitingTime"
      primaryLabel={t('features.cases.estimated_waiting_time')}
      value={formatQueueWaitTime(t, status)}
      valueStyle="text-primary text-black-1"
    />
  )
}
