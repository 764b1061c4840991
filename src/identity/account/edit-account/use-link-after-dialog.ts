import { openLink, useLater } from '~/packages/navigation'

const DIALOG_GONE_MS = 100

/** Closes a dialog and opens a link once it is gone: an iPhone opens nothing while it is still there. */
export const useLinkAfterDialog = (closeDialog: () => void) => {
  const later = useLater()
  return (link: string) => {
    closeDialog()
    later(DIALOG_GONE_MS, () => void openLink(link))
  }
}
