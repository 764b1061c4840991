import { useCallback, useRef } from 'react'
import { useGlobalDialog } from '~/packages/navigation'
import { blobToBase64 } from '~/packages/platform/blob-to-base64'
import { shareFile } from '~/packages/platform/share'
import { useLazyDownloadJournalQuery } from '~/packages/service-access'

interface SavedJournal {
  journalId: number
  fileName: string
}

/** Hands the owner the journal as a PDF. */
export const useSaveJournal = ({ journalId, fileName }: SavedJournal) => {
  const [download, { isFetching }] = useLazyDownloadJournalQuery()
  const { showRequestFailure } = useGlobalDialog()
  const isRunning = useRef(false)

  const saveJournal = useCallback(async () => {
    if (isRunning.current) return
    isRunning.current = true
    try {
      const base64 = await blobToBase64(await download(journalId).unwrap())
      await shareFile({ name: fileName, url: `data:application/pdf;base64,${base64}` })
    } catch (error) {
      showRequestFailure(error)
    } finally {
      isRunning.current = false
    }
  }, [download, fileName, journalId, showRequestFailure])

  return { saveJournal, isDownloading: isFetching }
}
