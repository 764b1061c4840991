import type { Appointment } from '~/packages/constants'
import { useTranslation } from '~/packages/localisation'
import { SummaryRows } from '~/packages/ui-kit/molecules'
import { LeaveSubmissionQueueComponent } from './leave-submission-queue-component'

export const QueuedSubmissionAppointmentDetails = ({ appointment }: { appointment: Appointment }) => {
  const { t } = useTranslation()
  return (
    <>
      <LeaveSubmissionQueueComponent appointment={appointment} />
      <SummaryRows
        rows={[
          { label: t('global.pet'), value: appointment.animal.name },
          { label: t('global.service'), value: appointment.service?.name },
        ]}
      />
    </>
  )
}
