/*
 * Adds the account's endpoints to the shared `quilmarApi`, so they use its cache and its tags. A
 * successful update invalidates 'User', which makes a mounted `getUser` load again.
 */
import { readRecord } from '../api/answer'
import { quilmarApi } from '../api/quilmar-api'
import { isRefused } from '../api/request-failures'
import type { User } from './user'

export const userApi = quilmarApi.enhanceEndpoints({ addTagTypes: ['User'] }).injectEndpoints({
  endpoints: build => ({
    getUser: build.query<User, void>({
      query: () => ({ url: '/api/v2/user', method: 'GET' }),
      transformResponse: readRecord<User>,
      providesTags: ['User'],
    }),
    /** Asked every few seconds on a weak line. It never fails, since that would open a dialog each time. */
    hasAnswer: build.query<boolean, void>({
      queryFn: async (_nothing, _api, _options, ask) => {
        const { error } = await ask('/api/v2/user')
        // A refusal or a 401 also proves that the service was reached. Other errors give `false`
        // as data, not as a failure.
        return { data: !error || isRefused(error) || error.status === 401 }
      },
    }),
    updateUser: build.mutation<User, Partial<User>>({
      query: body => ({ url: '/api/v2/user', method: 'PUT', body }),
      transformResponse: readRecord<User>,
      invalidatesTags: ['User', 'Services'],
    }),
    deleteUser: build.mutation<unknown, null>({
      // Invalidates no tag, so the cached account stays until something else drops it.
      query: () => ({ url: '/api/v2/user', method: 'DELETE' }),
    }),
  }),
})

export const { useGetUserQuery, useLazyGetUserQuery, useUpdateUserMutation, useDeleteUserMutation } = userApi
/**
 * Reads what the cache holds and sends no request itself.
 */
export const useGetUserQueryState = userApi.endpoints.getUser.useQueryState
export const getUserIsFulfilled = userApi.endpoints.getUser.matchFulfilled
