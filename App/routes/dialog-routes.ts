import {
  Alert,
  CheckinFailedDialog,
  Confirm,
  DialogType,
  NetworkErrorDialog,
  ServerUnreachableDialog,
  UnauthorizedDialog,
  type RouteEntry,
} from '~/packages/navigation'
import { BookingDialogs } from '~/src/booking'
import { CasesDialogs } from '~/src/cases'
import { IdentityDialogs } from '~/src/identity'

/** The dialogs that open above any screen. */
export const dialogRoutes: RouteEntry[] = [
  { name: DialogType.Alert, component: Alert },
  { name: DialogType.Confirm, component: Confirm },
  { name: DialogType.NetworkErrorDialog, component: NetworkErrorDialog },
  { name: DialogType.ServerUnreachableDialog, component: ServerUnreachableDialog },
  { name: DialogType.UnauthorizedDialog, component: UnauthorizedDialog },
  { name: DialogType.CheckinFailedDialog, component: CheckinFailedDialog },
  ...CasesDialogs,
  ...BookingDialogs,
  ...IdentityDialogs,
]
