import { createApi, fetchBaseQuery } from '@reduxjs/toolkit/query/react'

/** Uploads go to an address that the service signs, without the owner's token. */
const videoUploadApi = createApi({
  reducerPath: 'api',
  baseQuery: fetchBaseQuery(),
  endpoints: build => ({
    uploadVideoByUrl: build.mutation<unknown, { url: string; video: Blob }>({
      query: ({ url, video }) => ({ url, method: 'PUT', body: video }),
    }),
  }),
})

export const videoUploadReducer = { [videoUploadApi.reducerPath]: videoUploadApi.reducer }
export const videoUploadMiddleware = videoUploadApi.middleware
