import { quilmarApi } from '~/packages/service-access'

/** Tells the service that the identity service has let somebody in. The answers are not used. */
export const signupApi = quilmarApi.injectEndpoints({
  endpoints: build => ({
    postCompleteSignup: build.mutation<unknown, void>({
      query: () => ({ url: '/api/v2/auth/post-register', method: 'POST' }),
    }),
    postCompleteSignIn: build.mutation<unknown, void>({
      query: () => ({ url: '/api/v2/auth/post-auth', method: 'POST' }),
    }),
  }),
})

export const { usePostCompleteSignupMutation, usePostCompleteSignInMutation } = signupApi
