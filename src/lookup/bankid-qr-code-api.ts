import { createApi } from '@reduxjs/toolkit/query/react'
import { dynamicBaseQueryIds } from '~/packages/service-access'

/** Identifies a policy holder at the identity service. */
const bankidQRCodeApi = createApi({
  reducerPath: 'bankidQRCodeApi',
  baseQuery: dynamicBaseQueryIds,
  endpoints: () => ({}),
})

export const lookupReducers = { [bankidQRCodeApi.reducerPath]: bankidQRCodeApi.reducer }
export const lookupMiddlewares = [bankidQRCodeApi.middleware]
