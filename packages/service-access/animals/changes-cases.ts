import { quilmarApi } from '../api/quilmar-api'
import { whenDone } from '../api/when-done'

/** Spread into an endpoint that renames or removes a pet when it succeeds: its cases are listed by its name. */
export const changesCases = whenDone(quilmarApi.util.invalidateTags(['Cases']))
