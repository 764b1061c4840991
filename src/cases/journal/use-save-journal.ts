import type { ThunkDispatch, UnknownAction } from '@reduxjs/toolkit'
import { useDispatch } from 'react-redux'
import { useGlobalDialog } from '~/packages/navigation'
import { blobToBase64 } from '~/packages/platform/blob-to-base64'
import { shareFile } from '~/packages/platform/share'
import { appointmentsApi } from '~/packages/service-access'
import { useOneAtATime } from '~/packages/ui-kit'

const { downloadJournal } = appointmentsApi.endpoints

/** Hands the owner the journal as a PDF, also when they have gone back before it has come. */
export const useSaveJournal = ({ journalId, fileName }: { journalId: number; fileName: string }) => {
  const dispatch = useDispatch<ThunkDispatch<unknown, unknown, UnknownAction>>()
  const { showRequestFailure } = useGlobalDialog()

  const [saveJournal] = useOneAtATime(async () => {
    try {
      // The hook would break it off together with the screen.
      const download = downloadJournal.initiate(journalId, { subscribe: false, forceRefetch: true })
      const pdf: Blob | undefined = await dispatch(download).unwrap()
      if (!pdf) return // the owner has signed out
      await shareFile({ name: fileName, url: `data:application/pdf;base64,${await blobToBase64(pdf)}` })
    } catch (error) {
      showRequestFailure(error)
    }
  })

  return saveJournal
}

export const useIsDownloading = (journalId: number) => downloadJournal.useQueryState(journalId).isFetching
