/*
 * Gathers the reducers and middleware of the account for the store. The API needs both of its
 * parts there, and the listener only hears actions through its middleware.
 */
import { userApi } from './user-api'
import { userUuidListener } from './user-listener'
import { userSliceReducer, userSliceReducerPath } from './user-slice'

export const { reducerPath: userApiReducerPath, reducer: userApiReducer, middleware: userApiMiddleware } = userApi

export const userReducer = { [userApiReducerPath]: userApiReducer, [userSliceReducerPath]: userSliceReducer }
export const userMiddleware = [userApiMiddleware, userUuidListener.middleware]
