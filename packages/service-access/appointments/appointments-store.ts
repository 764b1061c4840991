import { quilmarApi } from '../api/quilmar-api'

/** The appointments stand in the cache of the shared client, which the store also keeps under a name of theirs. */
export const appointmentsReducerPath = 'appointmentsApi'
export const appointmentsReducer = quilmarApi.reducer
export const appointmentsApiMiddleware = quilmarApi.middleware
export const appointmentsMiddleware = [appointmentsApiMiddleware]
