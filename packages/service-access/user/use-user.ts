import { useCallback, useEffect, useMemo } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { storage } from '~/packages/storage'
import { quilmarApi } from '../api/quilmar-api'
import { useDeleteUserMutation, useGetUserQuery, useUpdateUserMutation } from './user-api'
import { getIsSignUp, setUser } from './user-slice'

const UUID_KEY = 'user-uuid'

export const getPersistedUserUUID = () => storage.getString(UUID_KEY)

/** The owner's account: what it holds, and the ways to change it. */
export const useUser = () => {
  const dispatch = useDispatch()
  const isSignUp = useSelector(getIsSignUp)
  const account = useGetUserQuery()
  const [updateUser, update] = useUpdateUserMutation()
  const [deleteUser] = useDeleteUserMutation()
  const { refetch } = account
  const user = useMemo(() => ({ ...account.data, isSignUp }), [account.data, isSignUp])
  const { uuid } = user

  useEffect(() => {
    if (uuid) storage.set(UUID_KEY, uuid)
  }, [uuid])

  return {
    user,
    isLoading: account.isLoading || update.isLoading,
    isSuccess: account.isSuccess || update.isSuccess,
    isError: account.isError || update.isError,
    refetchUser: useCallback(() => refetch().unwrap(), [refetch]),
    updateUser: useCallback((changes: Parameters<typeof updateUser>[0]) => updateUser(changes).unwrap(), [updateUser]),
    deleteUser: () => deleteUser(null).unwrap(),
    updateUserSlicerState: (changes: Parameters<typeof setUser>[0]) => dispatch(setUser(changes)),
    reset: () => {
      dispatch(quilmarApi.util.resetApiState())
      update.reset()
    },
    getPersistedUserUUID,
  }
}
