import { quilmarApiMiddleware, quilmarApiReducer } from '../api/quilmar-api'
import { userUuidListener } from './user-listener'
import { userSliceReducer, userSliceReducerPath } from './user-slice'

export const userReducer = { ...quilmarApiReducer, [userSliceReducerPath]: userSliceReducer }
export const userMiddleware = [quilmarApiMiddleware, userUuidListener.middleware]
