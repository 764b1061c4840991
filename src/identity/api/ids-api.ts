import { createApi } from '@reduxjs/toolkit/query/react'
import type { LanguageCode } from '~/packages/constants'
import { dynamicBaseQueryIds } from '~/packages/service-access'

interface IdsUserProfile {
  language?: LanguageCode
}

interface BiometricLogin {
  /** The owner's uuid, signed by the device. */
  signature: string
  userId: string
  source: string
}

/** What is left of a failed biometric sign-in: the owner signs in on the page instead, so nothing shows the failure. */
export interface RefusedSignature {
  isRefused: boolean
}

/** The identity service: who the owner is, and in which language it speaks to them. */
export const idsApi = createApi({
  reducerPath: 'idsApi',
  baseQuery: dynamicBaseQueryIds,
  endpoints: build => ({
    updateIdsUserProfile: build.mutation<IdsUserProfile, IdsUserProfile>({
      query: body => ({ url: 'user/profile', method: 'PUT', body }),
    }),
    getIdsUserProfile: build.query<IdsUserProfile, void>({
      query: () => ({ url: 'user/profile', method: 'GET' }),
    }),
    registerBiometricKey: build.mutation<unknown, { publicKey: string }>({
      query: body => ({ url: 'biometric-auth', method: 'PUT', body }),
    }),
    biometricLogin: build.mutation<string, BiometricLogin>({
      query: body => ({ url: 'biometric-auth/login', method: 'POST', body }),
      transformResponse: (answer: { quilmarToken?: string } | null) => answer?.quilmarToken ?? '',
      transformErrorResponse: ({ status }): RefusedSignature => ({ isRefused: Number(status) < 500 }),
    }),
  }),
})

export const idsApiReducer = { [idsApi.reducerPath]: idsApi.reducer }
export const idsApiMiddleware = idsApi.middleware

export const {
  useBiometricLoginMutation,
  useLazyGetIdsUserProfileQuery,
  useRegisterBiometricKeyMutation,
  useUpdateIdsUserProfileMutation,
} = idsApi
