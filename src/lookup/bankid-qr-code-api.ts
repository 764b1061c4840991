import { createApi } from '@reduxjs/toolkit/query/react'
import { dynamicBaseQueryIds } from '~/packages/service-access'

/** How the identification of a policy holder stands. */
interface BankIdQrResponse {
  status: string
  orderRef?: string
  /** To be shown as a QR code, a new one each second. */
  code?: string
  /** Who has identified. */
  user?: { givenName?: string; surname?: string; personalNumber?: string }
}

/** Identifies a policy holder at the identity service. */
const bankidQRCodeApi = createApi({
  reducerPath: 'bankidQRCodeApi',
  baseQuery: dynamicBaseQueryIds,
  keepUnusedDataFor: 0, // an order serves one visit, and whoever identified is nobody to remember
  endpoints: build => ({
    /** Starts an order. */
    getOrderRef: build.query<BankIdQrResponse, void>({ query: () => ({ url: 'login/bankid/qr', method: 'GET' }) }),
    getQRCode: build.query<BankIdQrResponse, string>({
      query: orderRef => ({ url: 'login/bankid/qr', method: 'GET', params: { orderRef } }),
    }),
  }),
})

export const { useGetOrderRefQuery, useLazyGetQRCodeQuery } = bankidQRCodeApi

const bankidQRCodeReducerPath = bankidQRCodeApi.reducerPath
const bankidQRCodeReducer = { [bankidQRCodeReducerPath]: bankidQRCodeApi.reducer }
const bankidQRCodeReducerMiddleWare = bankidQRCodeApi.middleware

export const lookupReducers = bankidQRCodeReducer
export const lookupMiddlewares = [bankidQRCodeReducerMiddleWare]
