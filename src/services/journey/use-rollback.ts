import { featureConfigurations } from '~/packages/theme'
import { useTriageRollback } from './use-triage-rollback'
import { useTriageRollbackWithRecover } from './use-triage-rollback-with-recover'

/** The edition's way out of a journey. */
export const useRollback = featureConfigurations.triage.rollbackRecoverEnabled
  ? useTriageRollbackWithRecover
  : useTriageRollback
