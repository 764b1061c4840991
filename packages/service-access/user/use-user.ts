/*
 * Joins the cached account, the sign-up flag of the user slice and the mutations into one object
 * for screens. Loading, success and error cover both the query and the last update, so success and
 * error can be true together: the account was loaded, then an update failed.
 */
import { useCallback, useMemo } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { quilmarApi } from '../api/quilmar-api'
import { getPersistedUserUUID } from './persisted-uuid'
import { useDeleteUserMutation, useGetUserQuery, useUpdateUserMutation } from './user-api'
import { getIsSignUp, setUser } from './user-slice'

/** The owner's account: what it holds, and the ways to change it. */
export const useUser = () => {
  const dispatch = useDispatch()
  const isSignUp = useSelector(getIsSignUp)
  const account = useGetUserQuery()
  const [updateUser, update] = useUpdateUserMutation()
  const [deleteUser] = useDeleteUserMutation()
  const { refetch } = account
  // Stays the same object until the account or the flag changes, so effects that depend on it
  // don't run at each render.
  const user = useMemo(() => ({ ...account.data, isSignUp }), [account.data, isSignUp])

  return {
    user,
    isLoading: account.isLoading || update.isLoading,
    isSuccess: account.isSuccess || update.isSuccess,
    isError: account.isError || update.isError,
    /** Why the account isn't there. */
    error: account.error,
    refetchUser: useCallback(() => refetch().unwrap(), [refetch]),
    updateUser: useCallback((changes: Parameters<typeof updateUser>[0]) => updateUser(changes).unwrap(), [updateUser]),
    deleteUser: () => deleteUser(null).unwrap(),
    updateUserSlicerState: (changes: Parameters<typeof setUser>[0]) => dispatch(setUser(changes)),
    // Empties the cache of the whole `quilmarApi`, not just the account, and clears the outcome of
    // the last update.
    reset: () => {
      dispatch(quilmarApi.util.resetApiState())
      update.reset()
    },
    getPersistedUserUUID,
  }
}
