import { createApi } from '@reduxjs/toolkit/query/react'
import { outsideBaseQuery } from '~/packages/service-access'

/** The store doesn't take the file any more, or not as it is. */
export const UPLOAD_REFUSED = 'UPLOAD_REFUSED'

type OutsideQuery = typeof outsideBaseQuery

/** What a store of files answers says nothing of the service or of the owner's sign-in. */
const fileStoreQuery: OutsideQuery = async (request, api, options) => {
  const result = await outsideBaseQuery(request, api, options)
  if (typeof result.error?.status !== 'number') return result
  return { meta: result.meta, error: { status: 'CUSTOM_ERROR', error: UPLOAD_REFUSED, data: result.error.status } }
}

/** Uploads go to an address that the service signs, without the owner's token. */
const videoUploadApi = createApi({
  reducerPath: 'api',
  baseQuery: fileStoreQuery,
  endpoints: build => ({
    uploadVideoByUrl: build.mutation<unknown, { url: string; video: Blob }>({
      query: ({ url, video }) => ({ url, method: 'PUT', body: video, responseHandler: 'text' }),
    }),
  }),
})

export const { useUploadVideoByUrlMutation } = videoUploadApi

export const videoUploadReducer = { [videoUploadApi.reducerPath]: videoUploadApi.reducer }
export const videoUploadMiddleware = videoUploadApi.middleware
